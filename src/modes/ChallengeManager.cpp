/*
 * Gathers the steps of a Pvp challenge in one manager: challenging a player, starting the battle,
 * saving its log and ending it. Process and the handlers for the challenge and the opponent take a
 * ZVSnsEvent, while EndBattleHandler takes nothing.
 */
#include "modes/ChallengeManager.h"

namespace Pvp {

DESCRIBE(ChallengeManager, AbstractManager) {}

Ref<ChallengeManager> ChallengeManager::Instance() { NOT_BUILT(); }

void ChallengeManager::ChallengePlayer(const std::shared_ptr<PlayerRankData>& /*opponent*/) {
  NOT_BUILT();
}

void ChallengeManager::StartPvpBattle() { NOT_BUILT(); }

void ChallengeManager::GetOpponentRoleData() { NOT_BUILT(); }

void ChallengeManager::SaveChallengeLog(int /*star*/, int /*score*/) { NOT_BUILT(); }

void ChallengeManager::EndBattle() { NOT_BUILT(); }

void ChallengeManager::Clear() { NOT_BUILT(); }

void ChallengeManager::Process(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void ChallengeManager::ChallengeHandler(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void ChallengeManager::OpponentHandler(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void ChallengeManager::EndBattleHandler() { NOT_BUILT(); }

}  // namespace Pvp
