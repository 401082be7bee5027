/*
 * Groups the battle-related methods of SnsGameManager: entering battle mode, matching, preparing
 * the several battle kinds, timing, saving, ending and replay. Preparation has a separate method
 * per kind, taking either a JsonMap or a list of shared ObjectData. The bodies consist of
 * NOT_BUILT() alone.
 */
#include "net/SnsGameManager.h"

#include "engine/time/Routine.h"

void SnsGameManager::GoToBattleMode() { NOT_BUILT(); }

void SnsGameManager::AutoMatchGame(bool /*isWorldBattle*/) { NOT_BUILT(); }

void SnsGameManager::GetOpponentOrNpcRoleData() { NOT_BUILT(); }

void SnsGameManager::GetOpponentMapData() { NOT_BUILT(); }

void SnsGameManager::ReadyForBattle(const JsonMap& /*buildData*/, GameMode /*gmode*/) {
  NOT_BUILT();
}

void SnsGameManager::ReadyForChallenge(const JsonMap& /*buildData*/) { NOT_BUILT(); }

// The vector is const but its elements are shared pointers to mutable ObjectData, so changes made
// through them would be seen by the caller. The championship and EWar variants take the same
// argument type.
void SnsGameManager::ReadyForUnionBattle(const std::vector<std::shared_ptr<ObjectData>>& /*blds*/) {
  NOT_BUILT();
}

void SnsGameManager::ReadyForChampionshipBattle(
    const std::vector<std::shared_ptr<ObjectData>>& /*blds*/) {
  NOT_BUILT();
}

void SnsGameManager::ReadyForEWarView(const std::vector<std::shared_ptr<ObjectData>>& /*blds*/) {
  NOT_BUILT();
}

void SnsGameManager::StartRealyBattle() { NOT_BUILT(); }

float SnsGameManager::GetWaitCountDownTime() const { NOT_BUILT(); }

float SnsGameManager::GetBattleCountDownTime() const { NOT_BUILT(); }

bool SnsGameManager::CheckUnPauseBattleNeedReset() const { NOT_BUILT(); }

void SnsGameManager::SaveBattleMap() { NOT_BUILT(); }

void SnsGameManager::SaveBattleDataImmediate() { NOT_BUILT(); }

void SnsGameManager::SearchNextOpponet() { NOT_BUILT(); }

// Both parameters are int, so swapped arguments still compile: EndBattle(3, 50) binds star to 3
// and overallDamageRatio to 50. The overload below is chosen only when no argument is given.
void SnsGameManager::EndBattle(int /*star*/, int /*overallDamageRatio*/) { NOT_BUILT(); }

void SnsGameManager::EndBattle() { NOT_BUILT(); }

void SnsGameManager::GetBattleLog(const std::string& /*battleID*/) { NOT_BUILT(); }

void SnsGameManager::StartReplay() { NOT_BUILT(); }

// uid and battleID have the same type and sit side by side, so their order at the call site is
// unchecked.
void SnsGameManager::AttackPlayerWithID(const std::string& /*uid*/, const std::string& /*battleID*/,
                                        bool /*isWorldBattle*/) {
  NOT_BUILT();
}

void SnsGameManager::OnErrorGameStatus(bool /*ret*/) { NOT_BUILT(); }

void SnsGameManager::OnNoOpponentFind(bool /*ret*/) { NOT_BUILT(); }

void SnsGameManager::SendBattleDatas() { NOT_BUILT(); }

void SnsGameManager::UpdateBattleTime() { NOT_BUILT(); }

// The one method here that returns a Routine, the type engine/time/Routine.h is included for.
Routine SnsGameManager::SearchAgain(bool /*isWorldBattle*/) { NOT_BUILT(); }
