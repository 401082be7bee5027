// When and on which building rocks fall; Octavian throws them.
#pragma once

#include "battle/magic/QELSkill.h"

class Hero;
class Node;
class QELObject;
namespace Conf {
struct RockFallConf;
struct RockFallUpConf;
}  // namespace Conf

namespace QuvUI {

// Chooses a building from time to time, as often as its row allows.
class ZVRockFall : public QELSkill {
 public:
  static constexpr QELSkillID type = QELSkillID::RockFall;

  float rockRange = 30;  // how far away rocks start
  Ref<Node> pfbShoot;

  void Init(Hero* hero) override;
  void InitWithPredefinedData() override {}
  void Trigger() override {}
  void TriggerCheck() override;
  Ref<QELObject> HitTarget() const { return mHitTgt; }
  void SetReplayTarget(const Ref<QELObject>& target) { mHitTgt = target; }
  int LeftTimes() const { return mMagTimes; }

 private:
  std::shared_ptr<Conf::RockFallConf> mSkCfg;
  std::shared_ptr<Conf::RockFallUpConf> mUpCfg;
  double mLastSkillTime = 0;
  int mMagTimes = 0;  // casts left
  Ref<QELObject> mHitTgt;
  DESCRIBED(ZVRockFall)
};

}  // namespace QuvUI
