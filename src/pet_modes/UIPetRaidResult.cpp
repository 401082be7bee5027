#include "pet_modes/UIPetRaidResult.h"

namespace QelPet {

DESCRIBE(UIPetRaidResult, Component) {}

}  // namespace QelPet
