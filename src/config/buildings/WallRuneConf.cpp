#include "config/buildings/WallRuneConf.h"

namespace Conf {

DESCRIBE(WallRuneConf) {}

}  // namespace Conf
