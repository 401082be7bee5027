// ProjectileShootEffect does this now.
// A projectile that gravity pulls down.
#pragma once

#include "battle/effects/QELShootEffectBase.h"

class QELObject;

class QELShootEffect : public QELShootEffectBase {
 public:
  float m_Gravity = 5;
  float mCurrVPos = 0, mTargVPos = 0;  // heights
  float mSpeedH = 0;                   // over the ground

  void Shoot(QELObject* owner) override;
  void Shoot(QELObject* owner, QELObject* target) override;
  void onStart() override;
  void onFrame() override;

 private:
  void ShootAt(Vec3 begin, Vec3 end);

  Vec2 mCurrHPos, mTargHPos;  // on the ground
  float mSpeedV = 0;          // upwards at the start
  double mTime = 0;
  DESCRIBED(QELShootEffect)
};
