// The row of an item that shortens the recovery of a hero.
#pragma once

#include "inventory/items/ItemConfig.h"

struct AlchemyConfig : ItemConfig {
  int recoverTime = 0;  // seconds

  const Type* ItemType() const override;
  DESCRIBED(AlchemyConfig)
};
