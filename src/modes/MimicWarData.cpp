#include "modes/MimicWarData.h"

namespace MimicWar {

DESCRIBE(MimicCmd) {}

DESCRIBE(MimicInit) {}

DESCRIBE(MimicRoad) {}

DESCRIBE(MimicTown) {}

DESCRIBE(MimicWarData) {}

}  // namespace MimicWar
