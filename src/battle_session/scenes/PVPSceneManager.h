// A field on which two armies fight as they were placed. Nobody is put down and no stars are won.
#pragma once

#include "battle_session/scenes/HighLimitSceneManger.h"

class Node;
struct ObjectData;

class PVPSceneManager : public HighLimitSceneManger {
 public:
  using HighLimitSceneManger::OnCreate;
  void OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) override;
  void OnPress(Node* /*object*/, Vec3 /*point*/) override {}
  void StartBattle() override;
  void UpdateStarCount(int /*star*/) override {}
  void UpdateDamagePercent(int /*percent*/) override {}
  DESCRIBED(PVPSceneManager)
};
