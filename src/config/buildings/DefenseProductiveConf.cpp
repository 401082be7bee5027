/*
 * Describes every field of DefenseProductiveConf, which holds no parsed or derived values.
 */
#include "config/buildings/DefenseProductiveConf.h"

namespace Conf {

DESCRIBE(DefenseProductiveConf) {
  FIELDS(name, productive_id, productive_type, build_type, fill_type, fill_amount, effect_time,
         damage_val, range_val, ui_effect_name);
}

}  // namespace Conf
