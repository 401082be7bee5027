// A battle of the pet dungeon. First troops, heroes and pets take a small base; then the player's
// pets stand against those of the boss. Raids begin with the boss at once and go on until the time
// is over. The HUD hears of units that come and go through IArmyDispatch.
#pragma once

#include "battle_session/scenes/HighLimitSceneManger.h"
#include "pets/collection/PetItem.h"

class Army;
class QELObject;
class Routine;
class TargetArrow;
struct ArmyData;
struct AvatarData;
struct HeroData;
struct ObjectData;

namespace Conf {
struct PetRaidConf;
}  // namespace Conf

namespace QelPet {
class UIQelPet;
struct PetData;
}  // namespace QelPet

namespace QelPet {

enum class DungeonPhase : int {
  None = 0,
  Normal = 1,
  SceneCinematics = 2,
  Boss = 3,
  Embattle = 4,
  Done = 5
};

struct PetDungeonScenemanager_IArmyDispatch {
  virtual ~PetDungeonScenemanager_IArmyDispatch() = default;
  virtual void OnArmyDispatch(int id, int count) = 0;  // count: how many are left
  virtual void OnArmyDestroy(int id, int count) = 0;
  DESCRIBED(PetDungeonScenemanager_IArmyDispatch)
};

// Where the pets of both sides stand.
struct PetDungeonScenemanager_PosRef {
  int order = 0;
  int lefttop = 0;  // cell for units: x + y * 132
  DESCRIBED(PetDungeonScenemanager_PosRef)
};

struct PetDungeonScenemanager_EmbattleConf {
  using PosRef = PetDungeonScenemanager_PosRef;

  std::vector<std::shared_ptr<PosRef>> mBattlePoses;
  std::vector<std::shared_ptr<PosRef>> mBossBattlePoses;

  int GetBatlePositon(int order, bool bfriend) const;
  DESCRIBED(PetDungeonScenemanager_EmbattleConf)
};

// The place of a raid pet that has fallen, until the next one comes.
struct PetDungeonScenemanager_EmbattleTimeRef {
  PetItem_EmbattleMode eMode = PetItem_EmbattleMode::None;
  float delayTime = 0;
  DESCRIBED(PetDungeonScenemanager_EmbattleTimeRef)
};

struct PetDungeonScenemanager_BossCameraSettings {
  Vec3 position;
  Vec3 scale = Vec3::one();
  float zoom = 1;
  DESCRIBED(PetDungeonScenemanager_BossCameraSettings)
};

class PetDungeonScenemanager : public HighLimitSceneManger {
 public:
  using IArmyDispatch = PetDungeonScenemanager_IArmyDispatch;
  using PosRef = PetDungeonScenemanager_PosRef;
  using EmbattleConf = PetDungeonScenemanager_EmbattleConf;
  using EmbattleTimeRef = PetDungeonScenemanager_EmbattleTimeRef;
  using BossCameraSettings = PetDungeonScenemanager_BossCameraSettings;
  // A view of the gameplay constants.
  struct BattlePetConf {
    int MaxSelectedPets = 0, MaxBattlePets = 0;
    DESCRIBED(BattlePetConf)
  };

  BossCameraSettings mBossCamera;
  float btlEndDuration = 3;  // seconds from the end of the fight to its result

  void OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) override;
  void LateOnCreate() override;
  void OnPress(Node* object, Vec3 point) override;
  void Enter() override;
  void Exit() override;
  bool InPetBossMode() const override;
  void onStep() override;
  void ObjectDestroyed(QELObject* obj) override;
  void UpdateStarCount(int /*star*/) override {}
  void UpdateDamagePercent(int /*percent*/) override {}
  std::shared_ptr<HeroData> GetBattleHeroData(QELObjectID hid) override;
  int GetBattleAvatarLevel(QELObjectID id) override;
  void RemoveArmyFromBuildScene(const std::shared_ptr<AvatarData>& /*data*/) override {}

  DungeonPhase DPhase() const { return mPhase; }
  int LeftBattleTime() const;
  void SoldierDead(int id, Army* army);
  void StopBattle();
  std::vector<Ref<UIQelPet>> FriendPets(bool bFriend) { return GetBattlePets(bFriend); }
  void AddArmyListenr(IArmyDispatch* listener) { mDispatchLister = listener; }
  void PlayStartSeckillCinematics();
  void PlayStartSkillCinematics(const std::string& pet_id, bool isBoss);

 private:
  void Deploy();
  void SendPet(const std::shared_ptr<PetData>& pet);
  void PutPet(const std::shared_ptr<PetData>& pet);
  void ShowCheckPoint(Vec3 point);
  void CountTime();
  void ChangeBuildings();  // as the stage says
  void ReadyForSceneCinematics();
  void ReadyForBossBattle();
  void OnBossBattleReadyReceived();
  void FinishBattle();
  Routine SetBattleTimeOut();
  Routine StopAllArmyLogic(bool bClear, Action then);
  void ClearField();
  void PlayCinematics(const std::string& name);

  // The fight against the boss. Its places are asked for once; it tells in any case.
  void InitRaidConf();
  void LoadEmbattleConf(const Action& done);
  void CreatePetAndBoss();
  void SetRaidBoss();
  void ReplaceInBossFight(Army* dead);
  bool BossesBeaten() const;
  void FixedUpdateNextRaidPet();
  void CreateNextRaidPet(PetItem_EmbattleMode slot);
  void FixedUpdateRaidCmdcalls();

  DungeonPhase mPhase = DungeonPhase::None;
  float mBattleElapseTime = 0;
  int mLastLeftTime = -1;
  bool mArenaReady = false;
  std::vector<std::shared_ptr<PetData>> mBosses;
  std::shared_ptr<PetData> mRaidBoss;
  std::shared_ptr<Conf::PetRaidConf> mRaidCfg;
  std::shared_ptr<EmbattleConf> mEmbtlCfg;
  std::vector<std::shared_ptr<EmbattleTimeRef>> mEmptyList;
  float mElpaseCmdTime = 0;
  std::vector<std::shared_ptr<ArmyData>> mArmies;
  std::vector<std::shared_ptr<HeroData>> mHeroes;
  Ref<Node> mBossBg;
  Ref<TargetArrow> mDummyCheckPoint;  // where the main pet was sent
  std::string mPlayedScNames;         // scenes that have been shown
  Ref<IArmyDispatch> mDispatchLister;
  DESCRIBED(PetDungeonScenemanager)
};

}  // namespace QelPet
