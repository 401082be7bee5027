// Another player's base, to be looked at: buildings can be selected, nothing can be changed.
#pragma once

#include "game/scenes/LowLimitSceneManager.h"
#include "game/scenes/SceneManager.h"

class Node;
struct ObjectData;

class FriendSceneManager : public LowLimitSceneManager {
 public:
  using SceneManager::OnCreate;
  void OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) override;
  void LateOnCreate() override;
  void OnPress(Node* object, Vec3 point) override;
  void Exit() override;
  void UpdateBuildingOperate() override;
  DESCRIBED(FriendSceneManager)
};
