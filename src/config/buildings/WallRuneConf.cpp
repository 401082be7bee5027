/*
 * Registers the fields of a wall rune row by name, so that table columns can fill them.
 */
#include "config/buildings/WallRuneConf.h"

namespace Conf {

DESCRIBE(WallRuneConf) {
  FIELDS(rune_id, name, level, max_level, hitPoints, upgradeBuildResource, upgradeBuildCost,
         build_item_required, upgrade_item_required, upgrade_item_required_num, antiInjury,
         required_wall_nums, required_wall_level, upgrade_required_all_rune_level);
}

}  // namespace Conf
