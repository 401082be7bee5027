#pragma once

#include "battle/effects/QELShootEffectBase.h"

namespace QelPet {

class PetTowerShootEffect : public QELShootEffectBase {
 public:
  DESCRIBED(PetTowerShootEffect)
};

}  // namespace QelPet
