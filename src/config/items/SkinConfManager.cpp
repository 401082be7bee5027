#include "config/items/SkinConfManager.h"

namespace Conf {

DESCRIBE(SkinConfManager, Conf::AConf) {}

}  // namespace Conf
