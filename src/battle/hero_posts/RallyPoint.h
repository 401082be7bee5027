// The place that a defending hero guards. While an attacker is near, the hero fights; else it walks
// around here.
#pragma once

#include "game/buildings/QELBuilding.h"
#include "game/objects/QELObjectID.h"

class Hero;
struct ObjectData;

class RallyPoint : public QELBuilding {
 public:
  using ConfirmDefence = Delegate<void(RallyPoint* point)>;

  ConfirmDefence confirmDefenceDel;  // called once, when the player has put it down

  void onWake() override;
  void onDestroy() override;
  void InitWithPredefinedData() override;
  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  Vec3 GetAttackPosition(QELObject* attacker, const MapPos& start) override;
  void FindTarget() override;
  void StateSeek() override;
  void onStart() override;
  void Reset() override;
  void Build(const MapPos& leftTop) override;
  void ConfirmBuild() override;
  void Select() override;
  void UnSelect() override;
  void CompleteMove() override;
  QELBuilding::OperateList OperateCodes() override;
  void onStep() override;

  QELObjectID heroID() const { return mHeroID; }
  void heroID(QELObjectID id);  // takes the hero from the shrine
  Ref<Hero> hero() const { return mHero; }
  static Ref<RallyPoint> OfHero(int hero);  // that it guards in this scene; none
  float attackRange() const { return mAttackRange; }
  void CreateVirtualHero();  // in the layout editor
  void StateAttack();
  MapPos GetHeroPosition();  // cell for units
  void UpdateHeroPatrolPosList();

 private:
  static constexpr int AVATAR_UID_MIN = 100000;  // of heroes in the layout editor

  QELObjectID mHeroID = QELObjectID(0);
  Ref<Hero> mHero;
  float mAttackRange = 0;
  DESCRIBED(RallyPoint)
};
