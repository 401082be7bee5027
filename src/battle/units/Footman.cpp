#include "battle/units/Footman.h"

DESCRIBE(Archer, Army) {}

DESCRIBE(Centaur, Army) {}

DESCRIBE(Footman, Army) {}

DESCRIBE(Imperial, Army) {}

DESCRIBE(Knight, Army) {}

DESCRIBE(Thief, Army) {}

DESCRIBE(Titan, Army) {}

namespace Pvp {

DESCRIBE(HellKnight, Army) {}

}  // namespace Pvp
