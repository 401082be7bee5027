// A bomb that falls straight down.
#pragma once

#include "battle/effects/QELShootEffectBase.h"

class QELObject;

class FallBombShootEffect : public QELShootEffectBase {
 public:
  // Distance per second, as onStep multiplies it by the step time: at 0.1 a fall of 1 takes ten
  // seconds.
  float FallBombWeight = 0.1f;  // speed

  void Shoot(QELObject* owner) override;
  void Shoot(QELObject* owner, QELObject* target) override;
  void onStep() override;

 private:
  void Launch();

  // Set once by Launch and not updated during the fall.
  Vec3 mTargetPos;
  DESCRIBED(FallBombShootEffect)
};
