#include "pet_modes/UIPetPvpPickup.h"

namespace QelPet {

DESCRIBE(UIPetPvpPickup, UIPetPickup) {}

}  // namespace QelPet
