#include "pet_modes/UIPetEntrance.h"

namespace QelPet {

DESCRIBE(UIPetEntrance, Component) {}

}  // namespace QelPet
