// Skills that hit everybody around the hero: once, or again and again for a while.
#pragma once

#include "battle/magic/QELSkill.h"

class Hero;
class ProbTrigger;
namespace Conf {
struct WhirlwindUpgradeConf;
}

class Whirlwind : public QELSkill {
 public:
  void Init(Hero* hero) override;
  void InitWithPredefinedData() override;
  void Trigger() override;
  void TriggerCheck() override;
  int attackValue() const { return mAttackValue; }
  float attackRange() const { return mAttackRange; }
  float probability() const { return mProbability; }

 private:
  // These three are copied from the row of the skill's level.
  int mAttackValue = 0;
  float mAttackRange = 0, mProbability = 0;
  // Null when no ProbTrigger sits beside the skill.
  Ref<ProbTrigger> mProbTrigger;
  DESCRIBED(Whirlwind)
};

class LastingWhirlwind : public QELSkill {
 public:
  void InitWithPredefinedData() override;
  void Trigger() override;
  void onStep() override;
  void TriggerCheck() override;

 protected:
  // Selects the configuration row and also gives the name passed along with each hit.
  virtual QELSkillID kind() const = 0;

 private:
  // Must be loaded before TriggerCheck, Trigger or a running onStep, which read it unchecked.
  std::shared_ptr<Conf::WhirlwindUpgradeConf> mSkillVals;
  // Can fall below zero while the last hit is awaited.
  int mStepsLeft = 0;     // of this cast
  float mElapseTime = 0;  // seconds since its last hit
  // Set by Trigger and cleared by the last hit; while it is false, onStep counts nothing.
  bool mInSkilling = false;
  DESCRIBED(LastingWhirlwind)
};

class Whirlwind_01 : public LastingWhirlwind {
 public:
  static constexpr QELSkillID type = QELSkillID::Whirlwind_01;

 protected:
  QELSkillID kind() const override { return type; }
  DESCRIBED(Whirlwind_01)
};
