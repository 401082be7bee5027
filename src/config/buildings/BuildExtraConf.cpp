/*
 * Describes the row: a building's id and three numbers for it.
 */
#include "config/buildings/BuildExtraConf.h"

namespace Conf {

DESCRIBE(BuildExtraConf) { FIELDS(build_type, total_hp, lose_hp, instant_atk); }

}  // namespace Conf
