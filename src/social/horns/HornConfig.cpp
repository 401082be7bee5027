#include "social/horns/HornConfig.h"

DESCRIBE(HornConfig, ItemConfig) {}

const Type* HornConfig::ItemType() const { NOT_BUILT(); }
