/*
 * Describes the loot records field by field and derives an item code from a loot name.
 * LootExConfig names LootConfig as its base, so it lists only the fields it adds.
 */
#include "battle_session/scenes/LootConfig.h"

DESCRIBE(LootConfig) { FIELDS(name, item_code, rate); }

std::string LootConfig::ConvertName2Code(const std::string& name) {
  // The search runs from the end, so "gift_box_1203" gives "1203", and a name that ends in '_'
  // gives an empty string.
  const std::size_t last = name.rfind('_');
  if (last == std::string::npos) throw std::invalid_argument("Cannot find '_'");
  return name.substr(last + 1);
}

DESCRIBE(LootExConfig, LootConfig) { FIELDS(level, number); }

DESCRIBE(LootLimited) { FIELDS(name, item_code, dayTime, hourTime, minuteTime); }

DESCRIBE(LootAssets, DataAsset) { FIELDS(lootCfgs); }

// Nothing loads it so far.
Ref<LootAssets> LootAssets::Instance() { return nullptr; }
