#include "battle_session/scenes/PVPSceneManager.h"

DESCRIBE(PVPSceneManager, HighLimitSceneManger) {}

void PVPSceneManager::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& /*records*/) {
  NOT_BUILT();
}

void PVPSceneManager::StartBattle() { NOT_BUILT(); }
