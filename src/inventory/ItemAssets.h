// Settings of the bag that come with the program: colours of qualities, the order of kinds in the
// bag, and what more cells cost.
#pragma once

#include "engine/store/DataAsset.h"
#include "inventory/ItemConfig.h"

struct LootConfig;

struct ItemAssets_ColorConfig {
  std::string name;
  EConfig::QType quality = EConfig::QType::gray;
  Color color;
  DESCRIBED(ItemAssets_ColorConfig)
};

struct GiftConfig : ItemConfig {
  std::vector<std::shared_ptr<LootConfig>> target_items;

  const Type* ItemType() const override;
  DESCRIBED(GiftConfig)
};

struct ItemAssets : DataAsset {
  static constexpr const char* RES_NAME = "ItemAssets";

  std::vector<ItemAssets_ColorConfig> qualityColors;
  // Weights of kinds in the sorted bag.
  int consumableWeight = 5000, giftWeight = 4500, lotteryWeight = 4000, equipmentWeight = 3000;
  int compoundWeight = 2000, decomposerWeight = 1000, partWeight = 100, qualityWeight = 10;
  int defaultCapacity = 5, maxCapacity = 200;
  int cellGem = 50, firstGem = 1;  // the price of cells
  int unlockCells = 5;             // bought at once
  int unitCountDown = 7200;        // seconds of waiting for each item taken apart

  static ItemAssets* Instance();
  Color getQualityColor(const ItemConfig& itCf) const;
  int CategoryWeight(const ItemConfig* itCf) const;
  DESCRIBED(ItemAssets)
};
