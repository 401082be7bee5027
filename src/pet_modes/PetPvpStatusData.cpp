#include "pet_modes/PetPvpStatusData.h"

namespace QelPet {

DESCRIBE(PetPvpStatusData) {}

}  // namespace QelPet
