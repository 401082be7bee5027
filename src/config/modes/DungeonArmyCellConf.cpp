#include "config/modes/DungeonArmyCellConf.h"

namespace Conf {

DESCRIBE(DungeonArmyCellConf) {}

}  // namespace Conf
