#include "pets/PetTowerProductiveEffect.h"

namespace QelPet {

DESCRIBE(PetTowerProductiveEffect, AEffect) {}

}  // namespace QelPet
