/*
 * Describes the rows of an artifact's levels and puts the levels of one artifact in order.
 */
#include "config/items/ItemSkillLevelConf.h"

namespace Conf {

DESCRIBE(EquipmentSkillConf) {
  FIELDS(level, skill_affected, skill_level, add_exp, upgrade_exp, total_exp);
}

DESCRIBE(ItemSkillLevelConf) { FIELDS(item_code, upgradeDatas); }

void ItemSkillLevelConf::Sort() { SortByLevel(upgradeDatas); }

}  // namespace Conf
