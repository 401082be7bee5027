/*
 * Loads the bag's settings once and answers from them how a quality is coloured and how kinds of
 * items rank in the bag. GameInvSort takes the first number of its rank from CategoryWeight.
 */
#include "inventory/items/ItemAssets.h"

#include "boot/start/GameDataLoader.h"
#include "config/items/CompoundsConf.h"
#include "config/items/ConsumableConf.h"
#include "config/items/EquipmentConf.h"
#include "config/items/EquipmentConfig.h"
#include "inventory/items/Consumable.h"

DESCRIBE(GiftConfig, ItemConfig) { FIELDS(target_items); }

const Type* GiftConfig::ItemType() const { return &typeOf<Inv::Gift>(); }

DESCRIBE(ItemAssets, DataAsset, rules::BagSettings) {
  FIELDS(qualityColors, qualityRates, cnf_item_consumables, cnf_item_equipments,
         cnf_item_decompositions, cnf_item_compounds, cnf_item_gifts, cnf_item_coins,
         cnf_item_alchemies, cnf_item_energies, cnf_item_resshields, cnf_item_noviceshields,
         cnf_item_horns, cnf_item_resRxchange, consumableWeight, giftWeight, lotteryWeight,
         equipmentWeight, compoundWeight, decomposerWeight, partWeight, qualityWeight);
}

// Loaded by name on the first call and shared afterwards; an empty reference is loaded again.
Ref<ItemAssets> ItemAssets::Instance() {
  static Static<Ref<ItemAssets>> instance;
  if (!*instance) *instance = GameDataLoader::Load<ItemAssets>(RES_NAME);
  return *instance;
}

// A quality that has no colour row is shown in white.
Color ItemAssets::getQualityColor(const ItemConfig& itCf) const {
  const auto color = Conf::FirstRow(qualityColors, &ColorConfig::quality, itCf.quality);
  return color ? color->color : Color::white();
}

// Tells the kind by the class of the row, and the first class that fits wins, so the order matters
// for a row class derived from another. Null fits none and weighs 0, like an unknown kind.
int ItemAssets::CategoryWeight(const ItemConfig* itCf) const {
  if (dynamic_cast<const Conf::ConsumableConf*>(itCf)) return consumableWeight;
  if (dynamic_cast<const Conf::EquipmentConf*>(itCf)) return equipmentWeight;
  if (dynamic_cast<const Conf::DecompositionConf*>(itCf)) return decomposerWeight;
  if (dynamic_cast<const Conf::CompoundsConf*>(itCf)) return compoundWeight;
  if (dynamic_cast<const Conf::GiftConf*>(itCf)) return giftWeight;
  if (dynamic_cast<const Conf::CoinConf*>(itCf)) return lotteryWeight;
  // Red packets bring their weight in their own row instead of taking one from the settings.
  const auto* const packet = dynamic_cast<const Conf::RedPacketConf*>(itCf);
  return packet ? packet->sort_weight : 0;
}
