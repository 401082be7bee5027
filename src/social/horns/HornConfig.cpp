#include "social/horns/HornConfig.h"

#include "inventory/Consumable.h"

DESCRIBE(HornConfig, ItemConfig) {}

const Type* HornConfig::ItemType() const { return &typeOf<Inv::Horn>(); }
