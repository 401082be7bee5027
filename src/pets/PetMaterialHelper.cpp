/*
 * Registers a pet material component whose described parts are mode, alpha and force. Beside the
 * start and frame hooks it has separate entry points for materials, for start, normal and dead
 * effects, and for a named clip.
 */
#include "pets/PetMaterialHelper.h"

namespace QelPet {

// These parts are listed by member name alone, without a node path.
DESCRIBE(PetMaterialHelper, Component) { PARTS(mode, alpha, force); }

void PetMaterialHelper::onStart() { NOT_BUILT(); }

void PetMaterialHelper::onFrame() { NOT_BUILT(); }

void PetMaterialHelper::SetDummyMaterials() { NOT_BUILT(); }

void PetMaterialHelper::SetDummyStartEffect() { NOT_BUILT(); }

void PetMaterialHelper::SetDummyNormalEffect() { NOT_BUILT(); }

void PetMaterialHelper::SetDummyDeadEffect() { NOT_BUILT(); }

void PetMaterialHelper::PlayDummyEftAnim(const std::string& /*clip*/, bool /*loop*/) {
  NOT_BUILT();
}

}  // namespace QelPet
