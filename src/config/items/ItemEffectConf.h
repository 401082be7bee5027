#pragma once

namespace Conf {

struct ItemEffectConf {
  DESCRIBED(ItemEffectConf)
};

struct ItemEffectUpgradeConf {
  DESCRIBED(ItemEffectUpgradeConf)
};

}  // namespace Conf
