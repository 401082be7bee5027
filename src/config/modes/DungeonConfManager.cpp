#include "config/modes/DungeonConfManager.h"

namespace Conf {

DESCRIBE(DungeonConfManager, Conf::AConf) {}

}  // namespace Conf
