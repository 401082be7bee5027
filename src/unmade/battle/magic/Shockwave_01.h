// Sends a ball straight ahead, like Aurora, with a chance of its own.
#pragma once

#include "battle/magic/Aurora.h"

class ShockwaveBall : public SkillBall {
  DESCRIBED(ShockwaveBall)
};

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
