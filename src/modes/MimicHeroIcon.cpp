#include "modes/MimicHeroIcon.h"

namespace MimicWar {

DESCRIBE(MimicHeroIcon, Component) {}

DESCRIBE(MimicPathSelector, Component) {}

}  // namespace MimicWar
