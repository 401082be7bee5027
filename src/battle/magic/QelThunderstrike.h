// A skill that hits the hero's target blow after blow.
#pragma once

#include "battle/magic/QELSkill.h"

class Hero;
class ProbTrigger;
namespace Conf {
struct SkillUpgradeConf;
struct ThunderstrikeConf;
}  // namespace Conf

class QelThunderstrike : public QELSkill {
 public:
  enum class SkillSK : int { Idle = 0, Attacking = 1, Done = 2 };
  static constexpr QELSkillID type = QELSkillID::Thunderstrike;

  void Init(Hero* hero) override;
  void InitWithPredefinedData() override;
  void Trigger() override;
  void onStep() override;
  void TriggerCheck() override;
  // Also resets the counters, which is why Init and Trigger use it too.
  void StopAttack();

 private:
  std::shared_ptr<Conf::ThunderstrikeConf> mSkCfg;
  // The row for the skill level, read during Init.
  std::shared_ptr<Conf::SkillUpgradeConf> mUpCfg;
  Ref<ProbTrigger> mProbTrigger;
  // Attacking from Trigger until the last blow or the loss of the target.
  SkillSK mState = SkillSK::Idle;
  int mAtkTimes = 0;
  // Seconds towards the next blow, with the remainder carried over.
  float mElapseTime = 0;
  DESCRIBED(QelThunderstrike)
};
