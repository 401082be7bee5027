// The scene of an attack on a base: who may be put down, taps and held presses, deaths, called
// troops, stars, and the search for the next opponent. It also owns the loot and the waves of hero
// dungeons, each in a source file of its own.
#pragma once

#include "battle_session/scenes/HighLimitSceneManger.h"

class Army;
struct AvatarData;
class Node;
struct ObjectData;
enum QELStateID : int;
enum Resource : int;
class ResourceCollector;
class ResourceGarage;
class Routine;
class SmallCastle;
namespace ZVTools {
class DungeonCastle;
}

class BattleSceneManager : public HighLimitSceneManger {
 public:
  static constexpr const char* cAvailableArmyKey = "AvailableArmy";  // what scripts allow

  void onWake() override;
  using HighLimitSceneManger::OnCreate;
  void OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) override;
  void LateOnCreate() override;
  void OnPress(Node* object, Vec3 point) override;
  void OnContinuePress(Node* object, Vec3 point) override;
  void OnRelease() override;
  bool OnDrag(Node* object, Vec3 point) override;
  void Enter() override;
  void Exit() override;
  void FindOpponent() override;
  void EventGemExchangeRes(Resource resource, int gemNum, int resourceNum) override;
  void OnSupportCall(int armyID, int level, int count, Vec3 origin, bool friendly) override;
  void onStep() override;
  void TotalDestroyedEvent() override;
  void UpdateAchievementState() override;
  void UpdateStarCount(int star) override;
  void UpdateDamagePercent(int percent) override;
  void RecordData(const std::shared_ptr<AvatarData>& data) override;

  void Join(const std::shared_ptr<AvatarData>& follower);  // with the next step
  // Lets those come whom the defender's heroes have called. A replay creates them at the same
  // moment of its step.
  void AnswerDefenders();
  void SoldierDead(QELObjectID id, Army* army);   // a unit of the attacker; none for a spell
  void SmallCastleSendArmy(SmallCastle* castle);  // it is put down and sends its troops
  void RefillSmallCastle();
  int CalcAcheivementPoint() const;  // of the stars won
  int CalcWorldPoint() const;

  // Loot: what can still be taken, what was taken, and what went back to the defender.
  int canRobGoldCount() const { return mCanRobGoldCount; }
  void canRobGoldCount(int count) { mCanRobGoldCount = count; }
  int canRobFoodCount() const { return mCanRobFoodCount; }
  void canRobFoodCount(int count) { mCanRobFoodCount = count; }
  int canRobGemCount() const { return mCanRobGemCount; }
  void canRobGemCount(int count) { mCanRobGemCount = count; }
  void LoseLoot() { mLosesLoot = true; }  // home has no room for all of it
  int goldPlundered() const { return mGoldPlundered; }
  void goldPlundered(int amount) { mGoldPlundered = amount; }
  int foodPlundered() const { return mFoodPlundered; }
  void foodPlundered(int amount) { mFoodPlundered = amount; }
  int gemPlundered() const { return mGemPlundered; }
  void gemPlundered(int amount) { mGemPlundered = amount; }
  int returnGold() const { return mReturnGold; }
  void returnGold(int amount) { mReturnGold = amount; }
  int returnFood() const { return mReturnFood; }
  void returnFood(int amount) { mReturnFood = amount; }
  float goldLostRateByVault() const { return mGoldLostRateByVault; }
  int protectedGoldByVault() const { return mProtectedGoldByVault; }
  void protectedGoldByVault(int amount) { mProtectedGoldByVault = amount; }

  // Hero dungeons: the defenders come in waves, and each that is cleared wins stars.
  bool InHeroDungeon() const { return mInHeroDungeon; }
  static bool HasFought();  // or the player has only looked at the battle
  void UpdateWave();        // a defender has died
  bool IsEnemyHeroDead() const;
  int GetAliveEnemyArmy();
  void RecoverHeroHp();
  void UpdateSupportIdle();  // the attacker's troops stand down, or fight again
  void UpdateSupportAI();
  // A copy of a layout with obstacles in place of walls.
  std::vector<std::shared_ptr<ObjectData>> ReplaceWallToObstacles(
      const std::vector<std::shared_ptr<ObjectData>>& records);

 private:
  void PutDown(Vec3 point);  // a unit, or the spell of a hero
  void LoadMilitary();
  bool HasArmy(QELObjectID kind) const;
  bool AreAllies() const;
  int PointsOf(const std::vector<int>& byStars) const;
  void SetRelativeDamageData();
  void FixedAliveArmyCount();
  void OnSearchOpponentComplete();
  void FindNext();

  void ClearLoot();
  void InitRobResource();
  void SortResourceBuildings();
  void InitRobResourceNum();
  void InitTowncenter_Local(float ratio);
  void InitTownAndGarages();
  void InitGarages(const std::vector<Ref<ResourceGarage>>& garages, float ratio);
  void InitCollectors(const std::vector<Ref<ResourceCollector>>& collectors, int reduceRatio);
  float CulRobGarageExtraRate(Resource resource, float robRatio, int reduceRatio);
  float CulRobCollectorExtraRate(const std::vector<Ref<ResourceCollector>>& collectors,
                                 float robRatio, int reduceRatio);
  float GetTownLimitPercent() const;
  int GetRobResourceNum(Resource resource);

  // What such a dungeon shows of a layout.
  std::vector<std::shared_ptr<ObjectData>> OfHeroDungeon(
      const std::vector<std::shared_ptr<ObjectData>>& records) const;
  void SetUpWaves();
  void WinDungeon(int star);  // stars of a wave that is cleared
  void ToSupport(QELStateID state);
  void AutoPutHeroDown();
  void LoadDungeonCastles();
  void SetDungeonWave(int wave);
  Routine SetNextWaveAynsc(float delay);
  void SetWallObstacles();

  struct Call {  // by a hero, for support
    QELObjectID kind;
    int level, count;
    Vec3 origin;
    bool friendly;
  };
  void Answer(const Call& call);

  std::vector<Call> mCalls, mDefenderCalls;             // of the heroes of either side
  std::vector<std::shared_ptr<AvatarData>> mFollowers;  // that come next
  double mLastCreateTime = 0;                           // of the last unit of a held press
  int mCanRobGoldCount = 0, mCanRobFoodCount = 0, mCanRobGemCount = 0;
  int mGoldPlundered = 0, mFoodPlundered = 0, mGemPlundered = 0;
  bool mLosesLoot = false;
  int mReturnGold = 0, mReturnFood = 0;
  float mGoldLostRateByVault = 1;  // the vault covers the rest
  int mProtectedGoldByVault = 0;
  bool mBaseStands = false;    // before that there is nobody to fight
  bool mFindOpponent = false;  // a search has ended, so another one may begin
  std::vector<Ref<ResourceGarage>> mGoldGarages, mFoodGarages, mGemGarages;
  std::vector<Ref<ResourceCollector>> mGoldCollectors, mFoodCollectors;
  bool mInHeroDungeon = false;
  int mCurWave = 0, mCurWaveStar = 0;
  bool mNextWaveComes = false;  // the pause before it runs
  std::vector<Ref<ZVTools::DungeonCastle>> mDungeonCastles;
  DESCRIBED(BattleSceneManager)
};
