// The line-up for a battle of the pet championship.
#pragma once

#include "pet_modes/UIPetPickup.h"

// Forward declarations will do, since these types are used below only through Ref and shared
// pointers.
class Label;
class Node;

namespace Championship {
struct PetQualifierOppoData;
}  // namespace Championship

namespace QelPet {
class UIPetCard;
}  // namespace QelPet

namespace QelPet {

class UIPetChampionPickup : public UIPetPickup {
 public:
  // Plain text, unlike the widget references around it.
  std::string cOppoCardRoot;
  Ref<Node> btnClearCd;
  Ref<Label> txtRank, txtMyName, txtOppoName;
  Ref<Node> btnSaveDefense;
  Ref<Label> txtCd, txtChallengeTimes;

  static Ref<UIPetChampionPickup> Open(
      const std::shared_ptr<Championship::PetQualifierOppoData>& prepared);
  void onDestroy() override;
  void OnEmModeDataChanged() override;
  // The empty body replaces the base's step, so a call made through the base does nothing on this
  // page. The same goes for InitHints and SetOrders below; removing one of them changes what the
  // page does.
  void InitLayout() override {}
  void InitSelectCards() override;
  void InitHints() override {}
  void SetOrders() override {}
  void OnCloseClick() override;
  void OnChallegeClick() override;
  // Virtual, so a call from the base class gets this page's limit.
  int MaxPickupNum() const override;
  void ClearUI() override;
  void CheckChallengeStatus() override;
  void OnInfoClick() override;
  void LoadEmModeData() override;

  void RefreshUI();
  void InitDesc();
  void OnClearCdClick();
  void OnBuyChallegeClick();
  void OnUploadDefensePetsToServer();
  void SendBattlePetToServer();

 private:
  // Starts empty, so check the size before indexing.
  std::vector<Ref<UIPetCard>> mOppoCards;
  DESCRIBED(UIPetChampionPickup)
};

}  // namespace QelPet
