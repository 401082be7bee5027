// Shows a battle between pets again. It goes when the mode is left.
#pragma once

#include "battle_session/scenes/HighLimitSceneManger.h"
#include "pet_modes/battle/PetDungeonScenemanager.h"

struct ObjectData;

namespace QelPet {
struct PetDungeonScenemanager_BossCameraSettings;
struct PetDungeonScenemanager_EmbattleConf;
}  // namespace QelPet

namespace QelPet {

class PetReplayScenemanager : public HighLimitSceneManger {
 public:
  PetDungeonScenemanager_BossCameraSettings mBossCamera;
  float btlEndDuration = 3;

  void OnCreate(const std::vector<std::shared_ptr<ObjectData>>& /*records*/) override {}
  void LateOnCreate() override;
  void OnPress(Node* /*object*/, Vec3 /*point*/) override {}
  void Enter() override;
  void Exit() override;
  bool InPetBossMode() const override { return true; }
  void onStep() override;
  void UpdateStarCount(int /*star*/) override {}
  void UpdateDamagePercent(int /*percent*/) override {}

  void StopBattle();
  void ClearPets();

 private:
  void AskPlaces();
  void Begin();

  std::shared_ptr<PetDungeonScenemanager_EmbattleConf> mEmbtlCfg;
  Ref<Node> mBossBg;
  DESCRIBED(PetReplayScenemanager)
};

}  // namespace QelPet
