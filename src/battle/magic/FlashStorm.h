// A skill that strikes with lightning, first the target, then around it.
#pragma once

#include "battle/magic/QELSkill.h"

class Hero;
class ProbTrigger;
namespace Conf {
struct FlashStormConf;
struct FlashStormUpgradeConf;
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
