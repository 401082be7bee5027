// The line-up against another player's pets, with his beside it. It belongs to the player's side
// record and goes to the backend when the screen is left.
#pragma once

#include "pet_modes/UIPetPickup.h"

class Label;
class Node;

namespace QelPet {
class UIPetCard;
}  // namespace QelPet

namespace QelPet {

class UIPetPvpPickup : public UIPetPickup {
 public:
  std::string cOppoCardRoot;
  Ref<Node> btnClearCd;
  Ref<Label> txtRank, txtMyName, txtOppoName;
  Ref<Node> btnSaveDefense;
  Ref<Label> txtCd, txtChallengeTimes;

  static Ref<UIPetPvpPickup> Open();
  void onDestroy() override;
  void OnEmModeDataChanged() override;
  void InitLayout() override {}
  void InitSelectCards() override;
  void InitHints() override {}
  void SetOrders() override {}
  void OnCloseClick() override;
  void OnChallegeClick() override;
  int MaxPickupNum() const override;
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
  std::vector<Ref<UIPetCard>> mOppoCards;
  DESCRIBED(UIPetPvpPickup)
};

}  // namespace QelPet
