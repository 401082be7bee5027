#include "config/items/SkinArmyConf.h"

namespace Conf {

DESCRIBE(SkinArmyConf) {}

}  // namespace Conf
