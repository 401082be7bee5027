#include "pet_modes/UIPetPickup.h"

namespace QelPet {

DESCRIBE(UIPetPickup, UIPetPickupView) {}

}  // namespace QelPet
