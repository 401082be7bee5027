#include "modes/MimicWarManager.h"

namespace MimicWar {

DESCRIBE(MimicWarManager) {}

}  // namespace MimicWar
