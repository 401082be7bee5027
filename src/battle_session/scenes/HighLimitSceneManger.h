// The base of every scene in which a battle is fought or played back. It builds the battlefield
// from the opponent's objects, brings the attacker's units onto it, one a step, counts stars and
// destruction, and starts and ends the battle. Input, loot and displays are the scenes' own.
#pragma once

#include "game/map/MapPos.h"
#include "game/objects/QELObjectID.h"
#include "game/scenes/SceneManager.h"
#include "pets/skills/IFollowPetsManager.h"

class Army;
struct AvatarData;
class Hero;
struct HeroData;
struct ObjectData;
class QELAvatar;
class QELObject;
class SmallCastle;
namespace Conf {
struct RangeDataConf;
}
namespace QelPet {
struct PetData;
class UIQelPet;
}  // namespace QelPet

class HighLimitSceneManger : public SceneManager, public QelPet::IFollowPetsManager {
 public:
  // Entered, created, left.
  void Enter() override;
  using SceneManager::OnCreate;
  void OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) override;
  void LateOnCreate() override;
  void AttachStateMachine(QELObject* object) override;
  void Exit() override;
  void onStep() override;

  void AddFollowPet(const std::shared_ptr<QelPet::PetData>& pet) override;
  virtual void FixedUpdateFollowPets();
  void AddBattlePetCount() override;  // a pet that was called joins the units alive

  virtual void StartBattle();
  virtual void EndBattle();
  virtual void ObjectDestroyed(QELObject* obj);  // told by each battle building
  virtual void TotalDestroyedEvent() {}
  virtual void UpdateAchievementState() {}
  virtual void UpdateStarCount(int star) = 0;
  virtual void UpdateDamagePercent(int percent) = 0;

  // For each unit that enters.
  virtual std::shared_ptr<HeroData> GetBattleHeroData(QELObjectID hid);
  virtual void RecordData(const std::shared_ptr<AvatarData>& data);
  virtual int GetBattleAvatarLevel(QELObjectID id);
  virtual void RemoveArmyFromBuildScene(const std::shared_ptr<AvatarData>& data);
  void RushToBattleField(const Action& done);  // at most one queued unit; then tells
  bool RecordBirthPosition(Vec3 hitPos);       // false where nothing may be put down

  void CalculateArmyCount();
  void SetTutorialArmyCount(int n) { mTotalArmyCount = n; }
  void CheckAliveArmy();  // ends the battle of an attacker who has nothing left
  void SubtractionAliveCont(Army* army);
  void SetBattleBuildTotalDestroy();
  void SetDefenseAdditions();

  // Units that are looking for a target look again.
  void UpdateAI();
  void UpdateSameLineAI(QelPet::UIQelPet* pet);
  void UpdateDictAI(const ObjectDict& dict, QelPet::UIQelPet* pet);

  std::vector<Ref<QelPet::UIQelPet>> GetBattlePets(bool friendly);
  Ref<QelPet::UIQelPet> GetMinCdPet(bool friendly);  // whose skill takes longest to be ready
  Ref<QELAvatar> GetWeakestTarget(bool friendly, const Conf::RangeDataConf* excluded);

  int star() const { return mBattleStar; }
  int score() const;
  int overallDamageRatio() const;                        // percent, at least 1
  std::vector<std::vector<int>> BattleMapNodes() const;  // 0 free, 1 wall, 2 wall with corners
  // What the next tap puts down: a kind of unit, or -1 and a hero who casts his spell.
  QELObjectID curArmyID() const { return mCurArmyID; }
  void curArmyID(QELObjectID id) { mCurArmyID = id; }
  void MagicHero(Hero* hero);
  Dictionary<QELObjectID, int>& military() { return mDictMilitary; }
  Dictionary<QELObjectID, int>& consume() { return mDictConsume; }
  int aliveArmyCount() const { return mAliveArmyCount; }
  void aliveArmyCount(int count) { mAliveArmyCount = count; }
  int totalArmyCount() const { return mTotalArmyCount; }
  int CreateArmyCount() const { return mCreateArmyCount; }
  bool IsBattleEnd() const { return mBattleEnd; }

 protected:
  static constexpr const char* cKeyRemovedArmy = "RemovedDeadArmyOnly";
  static constexpr float MIN_INERVAL = 0.1f;  // seconds between two units of a held press
  static constexpr int RANGDOM_RANGE = 2;     // cells over which they spread

  // Unit cells around one where somebody can come in, and the nearest such cell to a place.
  std::vector<MapPos> FreeCells(const MapPos& centre, int from, int to, bool ofAttacker) const;
  static MapPos WalkableNear(Vec3 place);
  void SpreadBirthPosition();
  std::shared_ptr<AvatarData> TakeUnit();
  void BeginByFirstUnit();
  static void AddAchievement(int id);
  static bool IsConsumed(bool usually);
  static bool UsesTroopsUp();
  void AttachHeroMachine(QELObject* object);
  void Start(const QELObject& object);  // it begins to act
  void ClearFollowPets();
  void ClearArmies(const ObjectDict& dict);
  void ForgetEffects();

  std::vector<std::shared_ptr<QelPet::PetData>> mFollowPets;
  int mBattleStar = 0;
  int mBuildingTotalDestoryRate = 0, mDestroyedRate = 0;  // weights of all buildings but walls
  bool mHalfDestroyed = false, mTotalDestroyed = false;   // these stars are won
  bool mBattleStart = false, mBattleEnd = false;
  bool mTownCenterDestroyed = false;
  QELObjectID mCurArmyID = ID_None;
  Dictionary<QELObjectID, int> mDictMilitary;  // still available, by kind
  Dictionary<QELObjectID, int> mDictConsume;   // put down so far
  bool mConCraeteArmy = false;                 // a press is held
  int mCreateArmyCount = 0;                    // queued
  MapPos mBirthPos = MapPos::Null();           // unit cell of the next one
  int mTotalArmyCount = 0;                     // left to put down
  int mAliveArmyCount = 0;
  bool mHasFriendAlied = false;  // the alliance castle waits to be put down
  Ref<SmallCastle> mSmallCastle;
  bool mPetControl = false;  // a steered pet has a cell to go to
  Ref<Hero> mMagHero;
  DESCRIBED(HighLimitSceneManger)
};
