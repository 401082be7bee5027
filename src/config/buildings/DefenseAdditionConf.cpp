#include "config/buildings/DefenseAdditionConf.h"

namespace Conf {

DESCRIBE(AdditionAttackConf) {}

DESCRIBE(AdditionBuildConf) {}

DESCRIBE(DefenseAdditionConf) {}

DESCRIBE(DefenseAdditionUpConf) {}

}  // namespace Conf
