#include "base/AlchemyConfig.h"

DESCRIBE(AlchemyConfig, ItemConfig) { FIELDS(recoverTime); }

const Type* AlchemyConfig::ItemType() const { NOT_BUILT(); }
