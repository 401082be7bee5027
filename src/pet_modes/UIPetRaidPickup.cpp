#include "pet_modes/UIPetRaidPickup.h"

namespace QelPet {

DESCRIBE(UIPetRaidPickup, UIPetPickup) {}

}  // namespace QelPet
