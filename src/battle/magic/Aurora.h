// Skills that send a ball straight ahead, which hits everybody on its way once and ends at the edge
// of the map.
#pragma once

#include "battle/magic/QELSkill.h"
#include "battle/magic/QELSkillID.h"

class Hero;
class Particles;
class SkillBall;

class BallSkill : public QELSkill {
 public:
  void Trigger() override;
  int attackValue() const { return mAttackValue; }
  float attackRange() const { return mAttackRange; }
  float probability() const { return mProbability; }
  float speed() const { return mSpeed; }
  Vec3 dir() const { return mDir; }

 protected:
  virtual Ref<SkillBall> Original() const = 0;
  template <class Row>
  void Read(const Row& row);

 private:
  int mAttackValue = 0;
  float mAttackRange = 0, mProbability = 0, mSpeed = 0;
  Vec3 mDir;
  DESCRIBED(BallSkill)
};

class SkillBall : public Component {
 public:
  Ref<Particles> trail;

  void Init(Hero* hero, const BallSkill& skill);
  void onStep() override;
  void onLateFrame() override;

 private:
  int mAttackValue = 0;
  float mAttackRange = 0, mSpeed = 0;
  Vec3 mDir;
  std::set<int> mAttackedList;  // by unique id
  Ref<Hero> mHero;
  bool mEnterBorder = false;
  DESCRIBED(SkillBall)
};

class AuroraBall : public SkillBall {
  DESCRIBED(AuroraBall)
};

// Nothing makes one here.
class ShockwaveBall : public SkillBall {
  DESCRIBED(ShockwaveBall)
};

class Aurora : public BallSkill {
 public:
  Ref<AuroraBall> ballPrefab;

  void Init(Hero* hero) override;
  void InitWithPredefinedData() override;
  void TriggerCheck() override;

 protected:
  Ref<SkillBall> Original() const override { return ballPrefab; }
  DESCRIBED(Aurora)
};

// Nothing makes one here.
class Shockwave_01 : public BallSkill {
 public:
  static constexpr QELSkillID type = QELSkillID::Shockwave_01;

  Ref<ShockwaveBall> ballPrefab;

  void InitWithPredefinedData() override;
  void TriggerCheck() override;

 protected:
  Ref<SkillBall> Original() const override { return ballPrefab; }
  DESCRIBED(Shockwave_01)
};
