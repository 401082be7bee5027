// What pet towers shoot.
#pragma once

#include "battle/effects/QELShootEffectBase.h"

// Declared outside QelPet on purpose: inside the namespace it would name a different type.
// Pointers in the signatures need no full definition.
class QELObject;

namespace QelPet {

class PetTowerShootEffect : public QELShootEffectBase {
 public:
  // Starts at 10 for an effect whose described part is not set otherwise.
  float ProjectileSpeed = 10;

  void onStep() override;
  // Both Shoot overloads are overridden together; with only one declared here, the other would be
  // hidden for calls made through this class.
  void Shoot(QELObject* owner) override;
  void Shoot(QELObject* owner, QELObject* target) override;

 private:
  Vec3 mStartPos, mTargetPos;
  // The rotation and the total distance start at 0 for a new effect.
  float mInitRotX = 0;
  float mTotalDist = 0;
  DESCRIBED(PetTowerShootEffect)
};

}  // namespace QelPet
