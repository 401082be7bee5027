#include "inventory/ItemAssets.h"

DESCRIBE(ItemAssets_ColorConfig) { FIELDS(name, quality, color); }

DESCRIBE(GiftConfig, ItemConfig) { FIELDS(target_items); }

const Type* GiftConfig::ItemType() const { NOT_BUILT(); }

DESCRIBE(ItemAssets, DataAsset) {
  FIELDS(qualityColors, consumableWeight, giftWeight, lotteryWeight, equipmentWeight,
         compoundWeight, decomposerWeight, partWeight, qualityWeight, defaultCapacity, maxCapacity,
         cellGem, firstGem, unlockCells, unitCountDown);
}

ItemAssets* ItemAssets::Instance() { NOT_BUILT(); }

Color ItemAssets::getQualityColor(const ItemConfig& /*itCf*/) const { NOT_BUILT(); }

int ItemAssets::CategoryWeight(const ItemConfig* /*itCf*/) const { NOT_BUILT(); }
