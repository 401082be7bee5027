#include "pet_modes/UIPetRaidCard.h"

namespace QelPet {

DESCRIBE(UIPetRaidCard, ZVTools::ScrollItem) {}

}  // namespace QelPet
