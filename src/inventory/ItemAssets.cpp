/*
 * Lists the settings of the bag and the config of gifts. GiftConfig adds target_items to an
 * ItemConfig, while ItemAssets gathers the quality colours, the item configs by kind, the sorting
 * weights and the numbers for capacity and price.
 */
#include "inventory/ItemAssets.h"

DESCRIBE(GiftConfig, ItemConfig) { FIELDS(target_items); }

const Type* GiftConfig::ItemType() const { NOT_BUILT(); }

DESCRIBE(ItemAssets, DataAsset) {
  // By default the weights fall in the order listed, from consumableWeight at 5000 and giftWeight
  // at 4500 down to qualityWeight at 10. A new kind needs a weight that falls between those of its
  // neighbours in the bag.
  FIELDS(qualityColors, qualityRates, cnf_item_consumables, cnf_item_equipments,
         cnf_item_decompositions, cnf_item_compounds, cnf_item_gifts, cnf_item_coins,
         cnf_item_alchemies, cnf_item_energies, cnf_item_resshields, cnf_item_noviceshields,
         cnf_item_horns, cnf_item_resRxchange, consumableWeight, giftWeight, lotteryWeight,
         equipmentWeight, compoundWeight, decomposerWeight, partWeight, qualityWeight,
         defaultCapacity, maxCapacity, cellGem, firstGem, unlockCells, unitCountDown);
}

ItemAssets* ItemAssets::Instance() { NOT_BUILT(); }

Color ItemAssets::getQualityColor(const ItemConfig& /*itCf*/) const { NOT_BUILT(); }

int ItemAssets::CategoryWeight(const ItemConfig* /*itCf*/) const { NOT_BUILT(); }
