#include "pets/PlayerPetData.h"

namespace QelPet {

DESCRIBE(DefensePet) {}

DESCRIBE(EquipPet) {}

DESCRIBE(PlayerPetData) {}

}  // namespace QelPet
