// The championship of players: the attack goes against the base that the opponent has laid out for
// it.
#pragma once

#include "modes/championship/ChampionshipManager.h"

namespace Championship {

class PlayerChampionManager : public ChampionshipManager {
 public:
  static void Open();  // makes it the current one

  void SendBuyChallengeData(const BuyDlg& dlg) override;
  void LoadMapViewData(const std::string& tgtUid, const MapViewDlg& dlg) override;
  void LoadBattleData(const std::shared_ptr<PlayerPosition>& dt, const Action& begun,
                      bool isFriend) override;
  void LoadChampionshipData(const BoardDlg& dlg) override;
  bool IsNeedCheckArmy() const override { return true; }
  bool HasBattleViewUi() const override { return true; }

 private:
  void OnBuyReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnMapViewReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnBattleReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnBoardReceived(const std::shared_ptr<ZVSnsEvent>& evt);

  Action mBattleDlg;
  BoardDlg mBoardDlg;
  DESCRIBED(PlayerChampionManager)
};

}  // namespace Championship
