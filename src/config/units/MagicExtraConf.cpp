#include "config/units/MagicExtraConf.h"

namespace Conf {

DESCRIBE(MagicExtraConf) {}

DESCRIBE(MagicExtraUpConf) {}

}  // namespace Conf
