#include "battle/units/Octavian.h"

namespace Pvp {

DESCRIBE(Octavian, Hero) {}

}  // namespace Pvp
