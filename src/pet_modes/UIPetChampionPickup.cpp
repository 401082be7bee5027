#include "pet_modes/UIPetChampionPickup.h"

namespace QelPet {

DESCRIBE(UIPetChampionPickup, UIPetPickup) {}

}  // namespace QelPet
