/*
 * Ties a horn's item row to the item type Inv::Horn.
 */
#include "social/horns/HornConfig.h"

#include "inventory/items/Consumable.h"

DESCRIBE(HornConfig, ItemConfig) {}

const Type* HornConfig::ItemType() const { return &typeOf<Inv::Horn>(); }
