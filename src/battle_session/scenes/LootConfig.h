// Items that gifts and dungeon stages can bring.
#pragma once

#include "engine/store/DataAsset.h"

struct LootConfig {
  std::string name, item_code;
  int rate = 100;

  virtual ~LootConfig() = default;
  // What stands behind the last underscore; throws without one.
  static std::string ConvertName2Code(const std::string& name);
  DESCRIBED(LootConfig)
};

struct LootExConfig : LootConfig {
  int level = 0, number = 0;
  DESCRIBED(LootExConfig)
};

// An item that can be looted again only after some time.
struct LootLimited {
  std::string name, item_code;
  int dayTime = 0, hourTime = 0, minuteTime = 0;

  int CoolTime() const { return dayTime * 86400 + hourTime * 3600 + minuteTime * 60; }  // seconds
  DESCRIBED(LootLimited)
};

struct LootAssets : DataAsset {
  static constexpr const char* RES_NAME = "LootAssets";

  std::vector<LootLimited> lootCfgs;

  static Ref<LootAssets> Instance();
  DESCRIBED(LootAssets)
};
