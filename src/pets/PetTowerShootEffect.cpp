#include "pets/PetTowerShootEffect.h"

namespace QelPet {

DESCRIBE(PetTowerShootEffect, QELShootEffectBase) {}

}  // namespace QelPet
