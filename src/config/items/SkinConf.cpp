#include "config/items/SkinConf.h"

namespace Conf {

DESCRIBE(SkinConf, EquipmentConf) {}

DESCRIBE(SkinLevelConf) {}

DESCRIBE(SkinRefineConf) {}

}  // namespace Conf
