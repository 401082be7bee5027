/*
 * Describes the older settings rows, which live outside the Conf namespace, and gives each its
 * item type. They name the same inventory types as their counterparts in Conf, Inv::Equipment for
 * both kinds of equipment row for example, so the item type doesn't tell which kind of row an item
 * came from. The lists are described as fields of their own type, and the rows therefore need no
 * parsing accessors.
 */
#include "config/items/EquipmentConfig.h"

#include "inventory/items/Consumable.h"
#include "inventory/items/Equipment.h"

DESCRIBE(ConsumableConfig, ItemConfig) { FIELDS(buffCfs, duration, effects); }

const Type* ConsumableConfig::ItemType() const { return &typeOf<Inv::Consumable>(); }

DESCRIBE(EquipmentConfig, ItemConfig) {
  FIELDS(part, attr, level_requirement, occupation_requirements, enhance_cfgs, itme_decompositions,
         resouce_decompositions);
}

const Type* EquipmentConfig::ItemType() const { return &typeOf<Inv::Equipment>(); }

DESCRIBE(EnergyConfig, ItemConfig) { FIELDS(effects); }

const Type* EnergyConfig::ItemType() const { return &typeOf<Inv::Energy>(); }

DESCRIBE(DecompositionConfig, ItemConfig) {}

const Type* DecompositionConfig::ItemType() const { return &typeOf<Inv::Decomposition>(); }

DESCRIBE(CompoundsConfig, ItemConfig) { FIELDS(target_item_code, require_items, require_rescoure); }

const Type* CompoundsConfig::ItemType() const { return &typeOf<Inv::Compound>(); }

DESCRIBE(CoinConfig, ItemConfig) {}

const Type* CoinConfig::ItemType() const { return &typeOf<Inv::Coin>(); }

DESCRIBE(ResExchangeConfig, ItemConfig) { FIELDS(exchangeType, exchangeNum); }

const Type* ResExchangeConfig::ItemType() const { return &typeOf<Inv::ResExchange>(); }

DESCRIBE(ResShieldConfig, ItemConfig) {}

const Type* ResShieldConfig::ItemType() const { return &typeOf<Inv::ResShield>(); }

DESCRIBE(NoviceShieldConfig, ItemConfig) {}

const Type* NoviceShieldConfig::ItemType() const { return &typeOf<Inv::NoviceShield>(); }
