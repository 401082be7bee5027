/*
 * Ties the AlchemyConfig item configuration to the Inv::Alchemy item type and lists recoverTime as
 * its described field.
 */
#include "base/AlchemyConfig.h"

#include "inventory/Consumable.h"

DESCRIBE(AlchemyConfig, ItemConfig) { FIELDS(recoverTime); }

// Returns the address of the type object for Inv::Alchemy, so code holding a plain ItemConfig can
// learn which item class belongs to it.
const Type* AlchemyConfig::ItemType() const { return &typeOf<Inv::Alchemy>(); }
