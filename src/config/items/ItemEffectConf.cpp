#include "config/items/ItemEffectConf.h"

namespace Conf {

DESCRIBE(ItemEffectUpgradeConf) {
  FIELDS(level, effect_level, effect_name, ui_effect_name, atk_effect_name);
}

DESCRIBE(ItemEffectConf) { FIELDS(item_code, effects); }

void ItemEffectConf::Sort() { NOT_BUILT(); }

}  // namespace Conf
