// The older item rows of the bag's settings (ItemAssets). Their lists are lists in the file, not
// texts as in the tables.
#pragma once

#include "config/core/Rows.h"
#include "config/items/BenefitConfig.h"
#include "config/items/QualityConfig.h"
#include "heroes/data/RequiredConfig.h"
#include "inventory/items/ItemConfig.h"

// Has the columns of Conf::ConsumableConf, but buffCfs and effects hold records here, so code
// written for one class doesn't fit the other.
struct ConsumableConfig : ItemConfig {
  std::vector<BuffConfig> buffCfs;
  int duration = 0;
  std::vector<BenefitConfig> effects;

  const Type* ItemType() const override;
  DESCRIBED(ConsumableConfig)
};

// Shares only ItemConfig with Conf::EquipmentConf, so a cast from one to the other fails. It has
// no hero columns: the limits on the wearer are the level and the occupations.
struct EquipmentConfig : ItemConfig {
  EConfig::Parts part = EConfig::Parts::head;
  EConfig::Attrs attr = EConfig::Attrs::hit;
  int level_requirement = 0;
  std::vector<EConfig::HeroClass> occupation_requirements;
  std::vector<BenefitConfig> enhance_cfgs;
  std::vector<Item_BreakdownConfig> itme_decompositions;
  std::vector<Resouce_BreakdownConfig> resouce_decompositions;

  const Type* ItemType() const override;
  DESCRIBED(EquipmentConfig)
};

struct EnergyConfig : ItemConfig {
  std::vector<BenefitConfig> effects;

  const Type* ItemType() const override;
  DESCRIBED(EnergyConfig)
};

struct DecompositionConfig : ItemConfig {
  const Type* ItemType() const override;
  DESCRIBED(DecompositionConfig)
};

// The required items are shared pointers, since Rows holds them so, while the resources are plain
// values.
struct CompoundsConfig : ItemConfig {
  std::string target_item_code;
  Conf::Rows<RequiredConfig> require_items;
  std::vector<ResConfig> require_rescoure;

  const Type* ItemType() const override;
  DESCRIBED(CompoundsConfig)
};

// Has no column for the kind of coin, unlike Conf::CoinConf.
struct CoinConfig : ItemConfig {
  const Type* ItemType() const override;
  DESCRIBED(CoinConfig)
};

struct ResExchangeConfig : ItemConfig {
  Resource exchangeType = RESOURCE_Gold;
  int exchangeNum = 0;

  const Type* ItemType() const override;
  DESCRIBED(ResExchangeConfig)
};

// No columns of its own; ItemType is all that tells it from NoviceShieldConfig.
struct ResShieldConfig : ItemConfig {
  const Type* ItemType() const override;
  DESCRIBED(ResShieldConfig)
};

struct NoviceShieldConfig : ItemConfig {
  const Type* ItemType() const override;
  DESCRIBED(NoviceShieldConfig)
};
