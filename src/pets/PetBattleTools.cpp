#include "pets/PetBattleTools.h"

namespace QelPet {

DESCRIBE(PetBattleTools, Component) {}

}  // namespace QelPet
