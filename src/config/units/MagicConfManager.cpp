#include "config/units/MagicConfManager.h"

namespace Conf {

DESCRIBE(MagicConfManager, Conf::AConf) {}

}  // namespace Conf
