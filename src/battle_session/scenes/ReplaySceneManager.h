// The scene of a replay. It builds the defender's base as it was and never shows more stars and
// destruction than the battle had; the player of the replay does the rest.
#pragma once

#include "battle_session/scenes/HighLimitSceneManger.h"

struct BattleResult;
class Node;
struct ObjectData;
struct RenameHeroEvent;

class ReplaySceneManager : public HighLimitSceneManger {
 public:
  using HighLimitSceneManger::OnCreate;
  void OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) override;
  void LateOnCreate() override;
  void OnPress(Node* /*object*/, Vec3 /*point*/) override {}
  void Exit() override;
  void onStep() override;
  void UpdateStarCount(int star) override;
  void UpdateDamagePercent(int percent) override;

  void SetReplayResult(const std::shared_ptr<BattleResult>& result) { replayResult = result; }
  void FixedReplayResult();  // shows it at once
  void HideHeros();          // of the defender, until the record brings them back
  void FixedHeroUids(const RenameHeroEvent& evt);

 private:
  std::shared_ptr<BattleResult> replayResult;
  DESCRIBED(ReplaySceneManager)
};
