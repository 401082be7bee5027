/*
 * Describes FriendSceneManager with LowLimitSceneManager as its parent and no fields of its own.
 * The parent leaves UpdateBuildingOperate pure virtual, so this class can be created only because
 * it overrides it.
 */
#include "game/FriendSceneManager.h"

DESCRIBE(FriendSceneManager, LowLimitSceneManager) {}

void FriendSceneManager::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& /*records*/) {
  NOT_BUILT();
}

void FriendSceneManager::LateOnCreate() { NOT_BUILT(); }

void FriendSceneManager::OnPress(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void FriendSceneManager::Exit() { NOT_BUILT(); }

void FriendSceneManager::UpdateBuildingOperate() { NOT_BUILT(); }
