/*
 * Registers the parts needed for a hero and links these rows to the inventory's type for hero
 * parts.
 */
#include "config/units/HeroPartsConf.h"

#include "inventory/items/Consumable.h"

namespace Conf {

DESCRIBE(HeroPartsConf, ItemConfig) { FIELDS(requiredPartsNum); }

const Type* HeroPartsConf::ItemType() const { return &typeOf<Inv::HeroParts>(); }

}  // namespace Conf
