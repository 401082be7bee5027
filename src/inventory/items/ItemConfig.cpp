/*
 * Gives item rows their defaults: no benefits and no slot, but no default for the item class, so
 * ItemType has to be overridden.
 */
#include "inventory/items/ItemConfig.h"

#include "inventory/items/Item.h"

DESCRIBE(ItemConfig) {
  FIELDS(name, background, sprite, item_code, desc, marquee, quality, max_stack);
}

// Making an item from a plain ItemConfig ends here with an exception.
const Type* ItemConfig::ItemType() const {
  throw std::logic_error("You must override the function.");
}

std::vector<Inv::Item_Benefit> ItemConfig::CalculateBenefits(int /*level*/) const { return {}; }

EConfig::Parts ItemConfig::EquipParts() const { return EConfig::Parts::none; }

DESCRIBE(Item_BreakdownConfig) { FIELDS(name, item_code, number); }
