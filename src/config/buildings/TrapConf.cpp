#include "config/buildings/TrapConf.h"

namespace Conf {

DESCRIBE(TrapConf, DefenceConf) {}

DESCRIBE(PowerSpringConf, TrapConf) {}

DESCRIBE(TrapTimeConf, TrapConf) {}

DESCRIBE(PowerSpringTimeConf, TrapTimeConf) {}

}  // namespace Conf
