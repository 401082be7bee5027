#include "config/buildings/DefenseItemBombConf.h"

namespace Conf {

DESCRIBE(DefenseItemBombConf) {}

DESCRIBE(DefenseItemBombUpConf) {}

}  // namespace Conf
