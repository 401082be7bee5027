/*
 * Shows the effect by switching its node on, with no timer here.
 */
#include "pets/towers_and_posts/PetTowerProductiveEffect.h"

#include "engine/object/Node.h"

namespace QelPet {

DESCRIBE(PetTowerProductiveEffect, AEffect) { PARTS(AnimTime); }

void PetTowerProductiveEffect::Play() { node().active(true); }

}  // namespace QelPet
