#include "pet_modes/PickupEmModePets.h"

namespace QelPet {

DESCRIBE(PickupEmModePets) {}

}  // namespace QelPet
