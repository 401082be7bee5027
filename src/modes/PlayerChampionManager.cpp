/*
 * Defines the championship manager for players. Buying a challenge and loading the map view,
 * battle and board each pair a method that takes a delegate with an On...Received method that
 * takes the event.
 */
#include "modes/PlayerChampionManager.h"

namespace Championship {

DESCRIBE(PlayerChampionManager, ChampionshipManager) {}

void PlayerChampionManager::Open() { NOT_BUILT(); }

void PlayerChampionManager::SendBuyChallengeData(const BuyDlg& /*dlg*/) { NOT_BUILT(); }

void PlayerChampionManager::LoadMapViewData(const std::string& /*tgtUid*/,
                                            const MapViewDlg& /*dlg*/) {
  NOT_BUILT();
}

// The position is shared and not const, so changes made to it through this call would be visible
// to its other holders.
void PlayerChampionManager::LoadBattleData(const std::shared_ptr<PlayerPosition>& /*dt*/,
                                           const BattleDlg& /*dlg*/, bool /*isFriend*/) {
  NOT_BUILT();
}

// Its BoardDlg shows that OnBoardReceived is the matching handler, although the two names differ.
void PlayerChampionManager::LoadChampionshipData(const BoardDlg& /*dlg*/) { NOT_BUILT(); }

void PlayerChampionManager::OnBuyReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

// Takes the raw event, while the handler of the same name in PetChampionManager takes
// PetQualifierOppoData.
void PlayerChampionManager::OnMapViewReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void PlayerChampionManager::OnBattleReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void PlayerChampionManager::OnBoardReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

}  // namespace Championship
