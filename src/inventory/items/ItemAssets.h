// Settings of the bag that come with the program: colours of qualities, the order of kinds in the
// bag, and what more cells cost.
#pragma once

#include "engine/store/DataAsset.h"
#include "game/rules/Prices.h"
#include "inventory/items/ItemConfig.h"

struct AlchemyConfig;
struct CoinConfig;
struct ColorConfig;
struct CompoundsConfig;
struct ConsumableConfig;
struct DecompositionConfig;
struct EnergyConfig;
struct EquipmentConfig;
struct HornConfig;
struct LootConfig;
struct NoviceShieldConfig;
struct QualityConfig;
struct ResExchangeConfig;
struct ResShieldConfig;

struct GiftConfig : ItemConfig {
  std::vector<std::shared_ptr<LootConfig>> target_items;

  const Type* ItemType() const override;
  DESCRIBED(GiftConfig)
};

struct ItemAssets : DataAsset, rules::BagSettings {
  template <class T>
  using Rows = std::vector<std::shared_ptr<T>>;

  static constexpr const char* RES_NAME = "ItemAssets";

  Rows<ColorConfig> qualityColors;
  // Not read: items come from the downloaded tables.
  Rows<QualityConfig> qualityRates;
  Rows<ConsumableConfig> cnf_item_consumables;
  Rows<EquipmentConfig> cnf_item_equipments;
  Rows<DecompositionConfig> cnf_item_decompositions;
  Rows<CompoundsConfig> cnf_item_compounds;
  Rows<GiftConfig> cnf_item_gifts;
  Rows<CoinConfig> cnf_item_coins;
  Rows<AlchemyConfig> cnf_item_alchemies;
  Rows<EnergyConfig> cnf_item_energies;
  Rows<ResShieldConfig> cnf_item_resshields;
  Rows<NoviceShieldConfig> cnf_item_noviceshields;
  Rows<HornConfig> cnf_item_horns;
  Rows<ResExchangeConfig> cnf_item_resRxchange;
  // Weights of kinds in the sorted bag.
  int consumableWeight = 5000, giftWeight = 4500, lotteryWeight = 4000, equipmentWeight = 3000;
  int compoundWeight = 2000, decomposerWeight = 1000, partWeight = 100, qualityWeight = 10;

  static Ref<ItemAssets> Instance();
  Color getQualityColor(const ItemConfig& itCf) const;
  int CategoryWeight(const ItemConfig* itCf) const;
  DESCRIBED(ItemAssets)
};
