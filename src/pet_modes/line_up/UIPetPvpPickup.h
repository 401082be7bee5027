// The line-up against another player's pets, with his beside it. It belongs to the player's side
// record and goes to the backend when the screen is left.
#pragma once

#include "pet_modes/line_up/UIPetPickup.h"

class Label;
class Node;

namespace QelPet {
class UIPetCard;
}  // namespace QelPet

namespace QelPet {

class UIPetPvpPickup : public UIPetPickup {
 public:
  std::string cOppoCardRoot = "uiRoot/oppo_picks/grid";
  Ref<Node> btnClearCd;
  Ref<Label> txtRank, txtMyName, txtOppoName;
  Ref<Node> btnSaveDefense;
  Ref<Label> txtCd, txtChallengeTimes;

  static Ref<UIPetPvpPickup> Open();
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

  virtual void RefreshUI();
  void InitDesc();
  void OnClearCdClick();
  void OnBuyChallegeClick();
  void OnUploadDefensePetsToServer();
  void SendBattlePetToServer();

 protected:
  virtual bool ForChampionship() const { return false; }
  virtual std::string RankText(int rank) const;
  void Show();
  void CountDown(int end);
  void TakeLineUps();  // for the battle
  void EnterBattle();
  virtual void OnCovered();  // by clouds

 private:
  void OnStarted(bool otherIsAttacked);

  std::vector<Ref<UIPetCard>> mOppoCards;
  DESCRIBED(UIPetPvpPickup)
};

}  // namespace QelPet
