#include "config/items/ItemSkillLevelConf.h"

namespace Conf {

DESCRIBE(EquipmentSkillConf) {}

DESCRIBE(ItemSkillLevelConf) {}

}  // namespace Conf
