// Skills that send a ball straight ahead, which hits everybody on its way once and ends at the edge
// of the map.
#pragma once

#include "battle/magic/QELSkill.h"
#include "game/MapPos.h"

class AuroraBall;
class Hero;
class Particles;
class ProbTrigger;
class ShockwaveBall;

class Aurora : public QELSkill {
 public:
  Ref<AuroraBall> ballPrefab;

  void Init(Hero* hero) override;
  void InitWithPredefinedData() override;
  void Trigger() override;
  void TriggerCheck() override;
  int attackValue() const { return mAttackValue; }
  float attackRange() const { return mAttackRange; }
  float probability() const { return mProbability; }
  float speed() const { return mSpeed; }
  Vec3 dir() const { return mDir; }

 private:
  int mAttackValue = 0;
  float mAttackRange = 0, mProbability = 0, mSpeed = 0;
  Vec3 mDir;
  Ref<ProbTrigger> mProbTrigger;
  DESCRIBED(Aurora)
};

class AuroraBall : public Component {
 public:
  Ref<Particles> trail;

  void Init(Hero* hero, const Aurora& skill);
  void onStep() override;
  void onLateFrame() override;

 private:
  int mAttackValue = 0;
  float mAttackRange = 0, mSpeed = 0;
  Vec3 mDir;
  Dictionary<int, bool> mAttackedList;  // by unique id
  MapPos mMapPos;
  Ref<Hero> mHero;
  bool mEnterBorder = false;
  DESCRIBED(AuroraBall)
};

class Shockwave_01 : public QELSkill {
 public:
  static constexpr QELSkillID type = QELSkillID::Shockwave_01;

  Ref<ShockwaveBall> ballPrefab;

  void Init(Hero* hero) override;
  void InitWithPredefinedData() override;
  void Trigger() override;
  void TriggerCheck() override;
  int attackValue() const { return mAttackValue; }
  float attackRange() const { return mAttackRange; }
  float probability() const { return mProbability; }
  float speed() const { return mSpeed; }
  Vec3 dir() const { return mDir; }

 private:
  int mAttackValue = 0;
  float mAttackRange = 0, mProbability = 0, mSpeed = 0;
  Vec3 mDir;
  DESCRIBED(Shockwave_01)
};

class ShockwaveBall : public Component {
 public:
  Ref<Particles> trail;

  void Init(Hero* hero, const Shockwave_01& skill);
  void onStep() override;
  void onLateFrame() override;

 private:
  int mAttackValue = 0;
  float mAttackRange = 0, mSpeed = 0;
  Vec3 mDir;
  Dictionary<int, bool> mAttackedList;  // by unique id
  MapPos mMapPos;
  Ref<Hero> mHero;
  bool mEnterBorder = false;
  DESCRIBED(ShockwaveBall)
};
