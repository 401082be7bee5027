#pragma once

#include "engine/store/DataAsset.h"

struct LootAssets : DataAsset {
  DESCRIBED(LootAssets)
};

struct LootConfig {
  virtual ~LootConfig() = default;
  DESCRIBED(LootConfig)
};

struct LootExConfig : LootConfig {
  DESCRIBED(LootExConfig)
};

struct LootLimited {
  DESCRIBED(LootLimited)
};
