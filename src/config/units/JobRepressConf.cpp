/*
 * Names for reflection the fields of the domination rows and the members of RepressCategory.
 */
#include "config/units/JobRepressConf.h"

namespace Conf {

DESCRIBE(RepressLevelConf) { FIELDS(repress_lv, atk_val); }

DESCRIBE_ENUM(RepressCategory) { MEMBERS(None, Job, Data); }

DESCRIBE(JobRepressConf) { FIELDS(category, benefit, hurt, level, rate, second); }

}  // namespace Conf
