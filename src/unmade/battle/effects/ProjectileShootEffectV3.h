// Projectiles in an arc that aim at the chest.
#pragma once

#include "battle/effects/ProjectileShootEffectV2.h"

class ProjectileShootEffectV3 : public ProjectileShootEffectV2 {
 protected:
  Vec3 Aim() const override;
  void Turn(Vec3 motion) override;
  DESCRIBED(ProjectileShootEffectV3)
};

class ProjectileShootEffectV4 : public ProjectileShootEffectV3 {
 protected:
  void Turn(Vec3 motion) override;
  DESCRIBED(ProjectileShootEffectV4)
};
