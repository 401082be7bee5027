#include "battle_session/scenes/LootConfig.h"

DESCRIBE(LootConfig) { FIELDS(name, item_code, rate); }

std::string LootConfig::ConvertName2Code(const std::string& /*name*/) { NOT_BUILT(); }

DESCRIBE(LootExConfig, LootConfig) { FIELDS(level, number); }

DESCRIBE(LootLimited) { FIELDS(name, item_code, dayTime, hourTime, minuteTime); }

DESCRIBE(LootAssets, DataAsset) { FIELDS(lootCfgs); }

Ref<LootAssets> LootAssets::Instance() { NOT_BUILT(); }
