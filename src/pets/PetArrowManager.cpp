/*
 * Defines the component that takes in arrows and has a step hook.
 */
#include "pets/PetArrowManager.h"

namespace QelPet {

DESCRIBE(PetArrowManager, Component) {}

Ref<PetArrowManager> PetArrowManager::Instance() { NOT_BUILT(); }

void PetArrowManager::Close() { NOT_BUILT(); }

// A shared pointer lets arrows outlive the caller's copy.
void PetArrowManager::AddArrow(const std::shared_ptr<QuvData::QelPetArrow>& /*arrow*/) {
  NOT_BUILT();
}

void PetArrowManager::onStep() { NOT_BUILT(); }

DESCRIBE(QelPetShoot, Component) { PARTS(sender, recever); }

}  // namespace QelPet
