// Holds the heroes of a base. It knows how many places are open and who has them, heals who was
// hurt (an end by server time), and puts the heroes into the scene: beside itself, or at the rally
// point that they defend. Wherever a base is shown it has a shrine; only at home can heroes be
// hired, sent out and healed.
#pragma once

#include "game/buildings/QELBuilding.h"

class Hero;
class OperateHint;
class RallyPoint;
class SceneManager;
enum QELObjectID : int;
struct HeroData;
struct HeroState;
struct PlayerData;

class Shrine : public QELBuilding {
 public:
  using HireCompleteDelegate = Delegate<void(QELObjectID heroID)>;
  using HeroList = std::vector<QELObjectID>;
  using HeroDict = Dictionary<QELObjectID, Ref<Hero>>;
  using HeroStateDict = Dictionary<QELObjectID, std::shared_ptr<HeroState>>;
  using ArmyCounts = Dictionary<QELObjectID, int>;

  static constexpr const char* OPERATE_HINT = "OH_CALL";

  static inline Static<bool> sAutoHired;  // who has recovered takes the first free place
  HireCompleteDelegate hireComplete;      // also for a hero that is back from recovery

  void onWake() override;
  void Clear() override;
  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  Vec3 GetAttackPosition(QELObject* attacker, const MapPos& start) override;
  MapRect PatrolRect() const override;
  void Reset() override;
  void ConfirmBuild() override;
  void CompleteUpgrade() override;
  void CancelUpgrade() override;
  void Select() override;
  void UnSelect() override;
  void CompleteMove() override;
  QELBuilding::OperateList OperateCodes() override;
  void onFrame() override;

  // Each place with its hero; -1 for none.
  const HeroList& slotHeroList() const { return mSlotHero; }
  const HeroDict& heroDict() const { return mPlayedHeroDict; }  // who stands in the scene
  const HeroStateDict& heroStateDict() const { return mHeroStateDict; }

  void Hire(int objectID);  // with no place free, the hero of the last one goes
  void Fire(int objectID, const Action& whenAlone = {});  // called when none follows him any more
  void Defence(int objectID);                             // the player now places a rally point
  void ConfirmDenfence(RallyPoint* rally);
  void CancelDefence(int objectID);
  Ref<RallyPoint> GetHeroRallyPoint(int heroID) const;  // at home
  void CompleteRecoverHero(int heroID);
  void RecoverHeroSomeTime(int heroID, int seconds);

  // Who can fight.
  void GetAvailableArmy(ArmyCounts& counts) const;
  void GetAvailableArmyForBattle(ArmyCounts& counts, const HeroList& kinds) const;  // none: all
  HeroList AvailableHeros() const;
  HeroList HealthHeros() const;  // also without a place

  Ref<Hero> CreateReplayHero(int objectID, int newUid);
  static int getExtraHp(const HeroData& hero);  // of what it wears
  MapPos birthPoint() const;

 private:
  void Setup();
  int OpenSlots() const;
  int FreeSlot() const;  // -1 for none
  bool TakeSlot(HeroData& hero);
  void CreateDefender(const std::shared_ptr<HeroData>& hero);
  void ComeBack(const std::shared_ptr<HeroData>& hero);
  static Ref<RallyPoint> RallyPointOf(SceneManager& scene, int heroID);
  void AddFreeHero();
  void InitHeroStates();
  void InitSlots();
  void CreateHeros();
  Ref<Hero> OnCreateHero(const std::shared_ptr<HeroData>& hero, int campID);
  void ShowOperateHint();

  std::shared_ptr<PlayerData> mPlayerData;  // whose base this is
  Ref<OperateHint> mOperateHint;
  HeroList mSlotHero;
  HeroDict mPlayedHeroDict;
  HeroStateDict mHeroStateDict;  // of all heroes that the player has
  int mOpenSlotCount = 0;
  QELObjectID mDefenceID = QELObjectID(-1);  // whose rally point is being placed
  bool mFriend = false;                      // the base is the player's own
  DESCRIBED(Shrine)
};
