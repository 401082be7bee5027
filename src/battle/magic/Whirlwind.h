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
  int mAttackValue = 0;
  float mAttackRange = 0, mProbability = 0;
  Ref<ProbTrigger> mProbTrigger;
  DESCRIBED(Whirlwind)
};

class Whirlwind_01 : public QELSkill {
 public:
  static constexpr QELSkillID type = QELSkillID::Whirlwind_01;

  void Init(Hero* hero) override;
  void InitWithPredefinedData() override;
  void Trigger() override;
  void onStep() override;
  void TriggerCheck() override;

 private:
  bool friend_ = false;
  std::shared_ptr<Conf::WhirlwindUpgradeConf> mSkillVals;
  float mStartSkillTime = 0, mElapseTime = 0;
  bool mInSkilling = false;
  DESCRIBED(Whirlwind_01)
};

class Whirlwind_02 : public QELSkill {
 public:
  static constexpr QELSkillID type = QELSkillID::Whirlwind_02;

  void Init(Hero* hero) override;
  void InitWithPredefinedData() override;
  void Trigger() override;
  void onStep() override;
  void TriggerCheck() override;

 private:
  bool friend_ = false;
  std::shared_ptr<Conf::WhirlwindUpgradeConf> mSkillVals;
  float mStartSkillTime = 0, mElapseTime = 0;
  bool mInSkilling = false;
  DESCRIBED(Whirlwind_02)
};
