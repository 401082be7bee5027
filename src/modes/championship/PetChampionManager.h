// The championships of pets, within one server and across all. They differ only in the classes of
// their requests.
#pragma once

#include "modes/championship/ChampionshipManager.h"

namespace Championship {

// Replies set mQBattleData, mBoardData and mCfg of the base, which others read through Current.
class PetChampionManager : public ChampionshipManager {
 public:
  static void Open();  // makes it the current one

  void SendBuyChallengeData(const BuyDlg& dlg) override;
  void LoadMapViewData(const std::string& tgtUid, const MapViewDlg& dlg) override;
  void LoadQualifierOppoData(const OppoDlg& dlg) override;
  void LoadQualifierScoreData(const ScoreDlg& dlg) override;
  bool IsPetBattle() const override { return true; }
  std::shared_ptr<QelPet::SendPetChampionStartEvent> NewStartEvent() override;
  std::shared_ptr<QelPet::SendPetChampionEnterEvent> NewEnterEvent() override;
  std::shared_ptr<QelPet::SendPetChampionCmdcallsEvent> NewCmdEvent() override;
  // May give null, depending on a switch; callers must allow for that.
  std::shared_ptr<QelPet::SendPetChampionResultEvent> NewResultEvent() override;

  // Call it while the session still runs: it reads the time left and then ends the battle itself.
  void OnPetChampionResult();  // its battle is over

 protected:
  // The event has to derive from ChampionshipBuyPetChallengeEvent, or OnBuyReceived drops the
  // reply.
  virtual std::shared_ptr<ZVSnsEvent> NewBuyEvent();
  // The same holds for GetPetQualifierLeaderBoardEvent and OnScoreReceived.
  virtual std::shared_ptr<ZVSnsEvent> NewScoreEvent();

 private:
  void OnBuyReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnOppoReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnMapViewReceived(const std::shared_ptr<PetQualifierOppoData>& dt);
  void OnScoreReceived(const std::shared_ptr<ZVSnsEvent>& evt);

  // One waiting callback for each kind of load: a new load replaces it, the reply empties it.
  ScoreDlg mQualifierDlg;
  OppoDlg mQualifierOppoDlg;
  DESCRIBED(PetChampionManager)
};

// Has a board, season and callbacks of its own, as it is an instance apart from the one-server
// manager.
class PetCrossChampionManager : public PetChampionManager {
 public:
  static void Open();

  std::shared_ptr<QelPet::SendPetChampionStartEvent> NewStartEvent() override;
  std::shared_ptr<QelPet::SendPetChampionEnterEvent> NewEnterEvent() override;
  std::shared_ptr<QelPet::SendPetChampionCmdcallsEvent> NewCmdEvent() override;
  std::shared_ptr<QelPet::SendPetChampionResultEvent> NewResultEvent() override;

 protected:
  std::shared_ptr<ZVSnsEvent> NewBuyEvent() override;
  std::shared_ptr<ZVSnsEvent> NewScoreEvent() override;
  DESCRIBED(PetCrossChampionManager)
};

}  // namespace Championship
