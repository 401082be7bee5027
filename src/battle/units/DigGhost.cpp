#include "battle/units/DigGhost.h"

namespace Pvp {

DESCRIBE(DigGhost, Army) {}

}  // namespace Pvp
