// Rows of recipes and of gifts.
#pragma once

#include "battle_session/scenes/LootConfig.h"
#include "config/core/Rows.h"
#include "config/items/BenefitConfig.h"
#include "inventory/items/ItemConfig.h"

// Declared outside Conf because the type is global: inside, it would be a different one. Code that
// reads its fields has to include RequiredConfig.h.
struct RequiredConfig;

namespace Conf {

struct DecompositionConf : ItemConfig {
  const Type* ItemType() const override;
  DESCRIBED(DecompositionConf)
};

// Both require columns are texts of arrays; read them through the accessors.
struct CompoundsConf : ItemConfig {
  std::string target_item_code;
  std::string require_items;
  std::string require_rescoure;

  const Type* ItemType() const override;
  const Rows<RequiredConfig>& Require_items() const;
  const std::vector<ResConfig>& Require_rescoure() const;

 private:
  // The accessors return references into these members, so such a reference lasts no longer than
  // the row.
  Parsed<Rows<RequiredConfig>> mRequireItems;
  Parsed<std::vector<ResConfig>> mRequireRescoure;
  DESCRIBED(CompoundsConf)
};

enum class GiftSk : int { None = 0, Legacy = 1, PetRaid = 2, Skin = 3 };

struct GiftConf : ItemConfig {
  std::string target_items;
  GiftSk gift_type = GiftSk::None;

  const Type* ItemType() const override;
  const std::vector<LootConfig>& Target_items() const;

 private:
  Parsed<std::vector<LootConfig>> mTargetItems;
  DESCRIBED(GiftConf)
};

}  // namespace Conf
