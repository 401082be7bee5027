#pragma once

#include "inventory/ItemConfig.h"

struct HornConfig : ItemConfig {
  DESCRIBED(HornConfig)
};
