// A horn as an item row that comes with the program.
#pragma once

#include "inventory/items/ItemConfig.h"

struct HornConfig : ItemConfig {
  const Type* ItemType() const override;
  DESCRIBED(HornConfig)
};
