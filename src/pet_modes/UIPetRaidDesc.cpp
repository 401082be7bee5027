#include "pet_modes/UIPetRaidDesc.h"

namespace QelPet {

DESCRIBE(UIPetRaidDesc, Component) {}

}  // namespace QelPet
