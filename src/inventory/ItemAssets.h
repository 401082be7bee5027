#pragma once

#include "engine/store/DataAsset.h"
#include "inventory/ItemConfig.h"

struct GiftConfig : ItemConfig {
  DESCRIBED(GiftConfig)
};

struct ItemAssets : DataAsset {
  DESCRIBED(ItemAssets)
};
