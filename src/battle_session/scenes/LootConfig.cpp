#include "battle_session/scenes/LootConfig.h"

DESCRIBE(LootAssets, DataAsset) {}

DESCRIBE(LootConfig) {}

DESCRIBE(LootExConfig, LootConfig) {}

DESCRIBE(LootLimited) {}
