/*
 * Describes the effect rows and picks the one that applies at a level.
 */
#include "config/items/ItemEffectConf.h"

namespace Conf {

DESCRIBE(ItemEffectUpgradeConf) {
  FIELDS(level, effect_level, effect_name, ui_effect_name, atk_effect_name);
}

DESCRIBE(ItemEffectConf) { FIELDS(item_code, effects); }

void ItemEffectConf::Sort() { SortByLevel(effects); }

std::shared_ptr<ItemEffectUpgradeConf> ItemEffectConf::UpConf(int level) const {
  std::shared_ptr<ItemEffectUpgradeConf> found;
  for (const std::shared_ptr<ItemEffectUpgradeConf>& effect : effects) {
    // A later match replaces an earlier one: with rows at 1, 5 and 10, level 7 gives 5, and level
    // 0 gives null.
    if (effect->level <= level) found = effect;
  }
  return found;
}

}  // namespace Conf
