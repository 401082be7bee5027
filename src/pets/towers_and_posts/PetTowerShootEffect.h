// What pet towers shoot. It flies to the place where its target stood.
#pragma once

#include "battle/effects/ProjectileShootEffect.h"

class QELObject;

namespace QelPet {

class PetTowerShootEffect : public ProjectileShootEffect {
 public:
  void Shoot(QELObject* owner) override;
  void Shoot(QELObject* owner, QELObject* target) override;
  DESCRIBED(PetTowerShootEffect)
};

}  // namespace QelPet
