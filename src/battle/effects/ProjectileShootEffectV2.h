// Projectiles that fly in an arc as the camera sees it, and arrive after a time that the distance
// decides. They differ in where they aim and how they turn on the way.
#pragma once

#include "battle/effects/QELShootEffectBase.h"

class QELObject;

// Rises from its start to a height above the higher end and comes down at the other.
class ArcShootEffect : public QELShootEffectBase {
 public:
  float m_HorizontalSpeed = 10;        // way at the start for each second of flight
  float m_AdditionalBulletHeight = 1;  // of the arc above its higher end

  void Shoot(QELObject* owner) override;
  void Shoot(QELObject* owner, QELObject* target) override;
  void onStep() override;

 protected:
  virtual Vec3 Aim() const;
  virtual void Turn(Vec3 /*motion*/) {}
  virtual void Begin() { ShowShootEffect(); }
  virtual void Arrive() { Hit(); }
  void Fly(float seconds);

  float mTotalTime = 0;  // of the flight
  double mStartTime = 0;

 private:
  Vec3 mStartPositionW, mEndPositionW;  // in the world
  Vec3 mEndPositionLRel;                // from the start, as the camera sees it
  float mHeight = 0, mBend = 0;         // of the arc, and where its top lies
  DESCRIBED(ArcShootEffect)
};

class ProjectileShootEffectV2 : public ArcShootEffect {
 protected:
  void Begin() override;
  void Turn(Vec3 motion) override;
  DESCRIBED(ProjectileShootEffectV2)
};
