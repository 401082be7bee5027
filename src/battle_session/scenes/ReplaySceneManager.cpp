#include "battle_session/scenes/ReplaySceneManager.h"

DESCRIBE(ReplaySceneManager, HighLimitSceneManger) {}

void ReplaySceneManager::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& /*records*/) {
  NOT_BUILT();
}

void ReplaySceneManager::LateOnCreate() { NOT_BUILT(); }

void ReplaySceneManager::Exit() { NOT_BUILT(); }

void ReplaySceneManager::UpdateStarCount(int /*star*/) { NOT_BUILT(); }

void ReplaySceneManager::UpdateDamagePercent(int /*percent*/) { NOT_BUILT(); }

void ReplaySceneManager::FixedReplayResult() { NOT_BUILT(); }

void ReplaySceneManager::HideHeros() { NOT_BUILT(); }

void ReplaySceneManager::FixedHeroUids(const RenameHeroEvent& /*evt*/) { NOT_BUILT(); }
