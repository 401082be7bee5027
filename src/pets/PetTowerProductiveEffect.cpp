/*
 * Registers a pet tower effect with AnimTime as its described part and Play as its entry point.
 */
#include "pets/PetTowerProductiveEffect.h"

namespace QelPet {

DESCRIBE(PetTowerProductiveEffect, AEffect) { PARTS(AnimTime); }

void PetTowerProductiveEffect::Play() { NOT_BUILT(); }

}  // namespace QelPet
