// Parts of which a hero is put together.
#pragma once

#include "inventory/items/ItemConfig.h"

namespace Conf {

struct HeroPartsConf : ItemConfig {
  int requiredPartsNum = 0;

  const Type* ItemType() const override;
  DESCRIBED(HeroPartsConf)
};

}  // namespace Conf
