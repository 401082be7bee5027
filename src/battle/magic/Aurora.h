// Skills that send a ball straight ahead, which hits everybody on its way once and ends at the edge
// of the map.
#pragma once

#include "battle/magic/QELSkill.h"
#include "battle/magic/QELSkillID.h"

class Hero;
class Particles;
class SkillBall;

// A subclass supplies the ball through Original() and fills the numbers with Read(); launching is
// done here.
class BallSkill : public QELSkill {
 public:
  void Trigger() override;
  int attackValue() const { return mAttackValue; }
  float attackRange() const { return mAttackRange; }
  float probability() const { return mProbability; }
  float speed() const { return mSpeed; }
  // Direction of the latest cast.
  Vec3 dir() const { return mDir; }

 protected:
  // May be empty, in which case Trigger() sends nothing.
  virtual Ref<SkillBall> Original() const = 0;
  // Takes a config row with upgradeData, speed and triggerTime. Damage, range and probability
  // depend on the skill's level, while speed and trigger time hold for all levels. The row must
  // have an entry for the level, as the result is used untested.
  template <class Row>
  void Read(const Row& row) {
    const auto& level = *row.upgradeData.level(SkillLevel());
    mAttackValue = level.attackValue;
    mAttackRange = level.attackRange;
    mProbability = level.probability;
    mSpeed = row.speed;
    mTriggerTime = row.triggerTime;
  }

 private:
  int mAttackValue = 0;
  float mAttackRange = 0, mProbability = 0, mSpeed = 0;
  Vec3 mDir;
  DESCRIBED(BallSkill)
};

class SkillBall : public Component {
 public:
  // Optional: without a trail the ball is removed as soon as its flight is over.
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
  // Once set, the ball neither moves nor strikes, and only waits for its trail to end.
  bool mEnterBorder = false;
  DESCRIBED(SkillBall)
};

// Behaves just like SkillBall; the separate type is what the ballPrefab slot of Aurora accepts.
class AuroraBall : public SkillBall {
  DESCRIBED(AuroraBall)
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
