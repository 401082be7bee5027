// Skills that strike more than once: lightning around the target, or blow after blow on it.
#pragma once

#include "battle/magic/QELSkill.h"

class Hero;
class ProbTrigger;
namespace Conf {
struct FlashStormConf;
struct FlashStormUpgradeConf;
struct SkillUpgradeConf;
struct ThunderstrikeConf;
}  // namespace Conf

class FlashStorm : public QELSkill {
 public:
  static constexpr QELSkillID type = QELSkillID::FlashStorm;

  void Init(Hero* hero) override;
  void InitWithPredefinedData() override;
  void Trigger() override;
  void onStep() override;
  void TriggerCheck() override;

 private:
  void Strike(Vec3 pos);
  void AreaDamage(Vec3 pos);

  Ref<ProbTrigger> mProbTrigger;
  bool mNextTrigger = false;  // a cast without target is made up for
  std::shared_ptr<Conf::FlashStormConf> mCnf;
  std::shared_ptr<Conf::FlashStormUpgradeConf> mSkillVals;
  float mElapseTime = 0;
  std::vector<Vec3> mHitPoses;  // still to be struck, in order
  DESCRIBED(FlashStorm)
};

class QelThunderstrike : public QELSkill {
 public:
  enum class SkillSK : int { Idle = 0, Attacking = 1, Done = 2 };
  static constexpr QELSkillID type = QELSkillID::Thunderstrike;

  void Init(Hero* hero) override;
  void InitWithPredefinedData() override;
  void Trigger() override;
  void onStep() override;
  void TriggerCheck() override;
  void StopAttack();

 private:
  std::shared_ptr<Conf::ThunderstrikeConf> mSkCfg;
  std::shared_ptr<Conf::SkillUpgradeConf> mUpCfg;
  Ref<ProbTrigger> mProbTrigger;
  SkillSK mState = SkillSK::Idle;
  int mAtkTimes = 0;
  float mElapseTime = 0;
  DESCRIBED(QelThunderstrike)
};
