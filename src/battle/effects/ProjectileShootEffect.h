// A projectile that follows its target.
#pragma once

#include "battle/effects/QELShootEffectBase.h"

class QELObject;

class ProjectileShootEffect : public QELShootEffectBase {
 public:
  float ProjectileSpeed = 10;
  float maxShootRange = 10, maxShootAngle = 20;  // not used

  void Shoot(QELObject* owner) override;
  void Shoot(QELObject* owner, QELObject* target) override;
  void onStep() override;

 private:
  void Launch();

  Vec3 mStartPos, mTargetPos;
  float mInitRotX = 0;   // degrees at the start
  float mTotalDist = 0;  // way at the start
  DESCRIBED(ProjectileShootEffect)
};
