#include "modes/MimicCmdCard.h"

namespace MimicWar {

DESCRIBE(MimicCmdCard, ZVTools::ScrollItem) {}

}  // namespace MimicWar
