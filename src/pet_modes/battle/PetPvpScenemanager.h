// A battle between the pets of two players. All fight by themselves; the player only watches.
#pragma once

#include "battle_session/scenes/HighLimitSceneManger.h"
#include "pet_modes/battle/PetDungeonScenemanager.h"

class Army;
class QELObject;
struct AvatarData;
struct HeroData;
struct ObjectData;

namespace QelPet {
struct PetData;
struct PetDungeonScenemanager_BossCameraSettings;
struct PetDungeonScenemanager_EmbattleConf;
struct PetDungeonScenemanager_IArmyDispatch;
struct PetDungeonScenemanager_PosRef;
}  // namespace QelPet

namespace QelPet {

class PetPvpScenemanager : public HighLimitSceneManger {
 public:
  using PosRef = PetDungeonScenemanager_PosRef;
  using EmbattleConf = PetDungeonScenemanager_EmbattleConf;
  using BossCameraSettings = PetDungeonScenemanager_BossCameraSettings;
  using IArmyDispatch = PetDungeonScenemanager_IArmyDispatch;

  // PetReplayScenemanager asks for its places with this id too, so a change here also moves the
  // pets in replays.
  static constexpr const char* c_embattle_challenge_id = "embattle001";

  // LeftBattleTime counts down from this value, so both must stay in seconds.
  float normal_battle_time = 360;  // seconds
  float btlEndDuration = 3;
  BossCameraSettings mBossCamera;

  // The records passed in are ignored.
  void OnCreate(const std::vector<std::shared_ptr<ObjectData>>& /*records*/) override {}
  void LateOnCreate() override;
  void OnPress(Node* /*object*/, Vec3 /*point*/) override {}
  void Enter() override;
  void Exit() override;
  bool InPetBossMode() const override { return true; }
  void onStep() override;
  // Destroyed objects, stars and damage percent, which the base class reports through these hooks,
  // have no effect in this mode.
  void ObjectDestroyed(QELObject* /*obj*/) override {}
  void UpdateStarCount(int /*star*/) override {}
  void UpdateDamagePercent(int /*percent*/) override {}
  std::shared_ptr<HeroData> GetBattleHeroData(QELObjectID hid) override;
  int GetBattleAvatarLevel(QELObjectID /*id*/) override { return 0; }
  void RemoveArmyFromBuildScene(const std::shared_ptr<AvatarData>& /*data*/) override {}

  // Whole seconds, cut toward zero: 0.5 s after the start 359.5 becomes 359. Nothing clamps it, so
  // 361.5 s elapsed gives -1.
  int LeftBattleTime() const { return int(normal_battle_time - mBattleElapseTime); }
  void SoldierDead(int id, Army* army);
  void StopBattle();
  bool IsDecided() const { return mEnding; }  // the winners still cheer
  // There is room for one listener: a second call replaces the first, and null clears it. The
  // pointer is raw and not owned, so a listener that dies earlier has to be cleared first.
  void AddArmyListenr(IArmyDispatch* listener) { mDispatchLister = listener; }

 private:
  void AskPlaces();
  void Begin();
  void CreatePetAndBoss();
  void CountTime();
  void CheckSides(bool ownFirst);
  void EndFight();
  Routine TellEnd();

  bool mEnding = false;
  float mBattleElapseTime = 0;
  // LeftBattleTime cannot return -1 until a full second past the limit, so this start value
  // differs from the first real reading.
  int mLastLeftTime = -1;
  std::shared_ptr<EmbattleConf> mEmbtlCfg;
  std::vector<std::shared_ptr<PetData>> mEnemyPets;
  Ref<Node> mBossBg;
  IArmyDispatch* mDispatchLister = nullptr;
  DESCRIBED(PetPvpScenemanager)
};

}  // namespace QelPet
