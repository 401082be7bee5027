/*
 * Ties the table row to its item type, Inv::Alchemy.
 */
#include "base/training/AlchemyConfig.h"

#include "inventory/items/Consumable.h"

DESCRIBE(AlchemyConfig, ItemConfig) { FIELDS(recoverTime); }

const Type* AlchemyConfig::ItemType() const { return &typeOf<Inv::Alchemy>(); }
