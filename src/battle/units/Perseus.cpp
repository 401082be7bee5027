#include "battle/units/Perseus.h"

namespace Pvp {

DESCRIBE(Perseus, Hero) {}

}  // namespace Pvp
