/*
 * Declares the effect type that QelPetTower refers to through its mTowerEft member.
 */
#pragma once

#include "battle/effects/AEffect.h"

namespace QelPet {

class PetTowerProductiveEffect : public AEffect {
 public:
  DESCRIBED(PetTowerProductiveEffect)
};

}  // namespace QelPet
