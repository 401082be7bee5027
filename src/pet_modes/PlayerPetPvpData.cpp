#include "pet_modes/PlayerPetPvpData.h"

namespace QelPet {

DESCRIBE(PlayerPetPvpData) {}

}  // namespace QelPet
