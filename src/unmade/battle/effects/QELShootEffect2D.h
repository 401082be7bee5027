// A projectile in an arc that starts and hits like a tower's bomb.
#pragma once

#include "battle/effects/ProjectileShootEffectV2.h"

class QELShootEffect2D : public ArcShootEffect {
 protected:
  void Begin() override;
  void Arrive() override;
  DESCRIBED(QELShootEffect2D)
};
