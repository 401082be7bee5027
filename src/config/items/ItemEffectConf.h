// The effects that an item shows, from certain levels on.
#pragma once

#include "config/core/Rows.h"

namespace Conf {

struct ItemEffectUpgradeConf {
  int level = 0;
  int effect_level = 0;  // of several artifacts the lowest is shown
  std::string effect_name;
  std::string ui_effect_name;
  std::string atk_effect_name;
  DESCRIBED(ItemEffectUpgradeConf)
};

struct ItemEffectConf {
  std::string item_code;
  Rows<ItemEffectUpgradeConf> effects;

  void Sort();  // by level
  // The last one, as they stand, that applies at this level.
  std::shared_ptr<ItemEffectUpgradeConf> UpConf(int level) const;
  DESCRIBED(ItemEffectConf)
};

}  // namespace Conf
