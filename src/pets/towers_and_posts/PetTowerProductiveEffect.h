// Glows on a pet tower while it is boosted.
#pragma once

#include "battle/effects/AEffect.h"

namespace QelPet {

class PetTowerProductiveEffect : public AEffect {
 public:
  float AnimTime = 1;

  using AEffect::Play;
  void Play() override;
  DESCRIBED(PetTowerProductiveEffect)
};

}  // namespace QelPet
