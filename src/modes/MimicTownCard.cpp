#include "modes/MimicTownCard.h"

namespace MimicWar {

DESCRIBE(MimicTownCard, Component) {}

}  // namespace MimicWar
