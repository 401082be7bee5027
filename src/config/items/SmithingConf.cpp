#include "config/items/SmithingConf.h"

namespace Conf {

DESCRIBE(SmithingConf) {}

DESCRIBE(SmithingUpConf) {}

}  // namespace Conf
