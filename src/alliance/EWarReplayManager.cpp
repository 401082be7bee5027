/*
 * Describes the replay manager, which starts from a battle id and a callback and has receivers for
 * the replay data and the end of the fade-in.
 */
#include "alliance/EWarReplayManager.h"

namespace EWar {

DESCRIBE(EWarReplayManager) {}

void EWarReplayManager::StartReplay(const std::string& /*battle_id*/, const Action& /*callback*/) {
  NOT_BUILT();
}

void EWarReplayManager::OnReplayDataReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void EWarReplayManager::OnFadeInEnd() { NOT_BUILT(); }

}  // namespace EWar
