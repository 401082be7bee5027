/*
 * Defines a component with one action, loading pets from the scene.
 */
#include "pets/PetBattleTools.h"

namespace QelPet {

DESCRIBE(PetBattleTools, Component) {}

void PetBattleTools::LoadPetsFromScene() { NOT_BUILT(); }

}  // namespace QelPet
