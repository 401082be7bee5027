/*
 * Describes the rows of decompositions, recipes and gifts and names the item type of each. List
 * columns stay text in the row; an accessor such as Require_items gives its Parsed member a lambda
 * that parses the text, and returns a reference to the list held there.
 * ItemConfManager::MaxCompoundLv walks the recipes this way.
 */
#include "config/items/CompoundsConf.h"

#include "heroes/data/RequiredConfig.h"
#include "inventory/items/Consumable.h"

namespace Conf {

DESCRIBE(DecompositionConf, ItemConfig) {}

const Type* DecompositionConf::ItemType() const { return &typeOf<Inv::Decomposition>(); }

DESCRIBE(CompoundsConf, ItemConfig) { FIELDS(target_item_code, require_items, require_rescoure); }

const Type* CompoundsConf::ItemType() const { return &typeOf<Inv::Compound>(); }

// Asks for shared pointers because Rows holds its elements so; Require_rescoure gets plain values.
const Rows<RequiredConfig>& CompoundsConf::Require_items() const {
  return mRequireItems.get(
      [this] { return ParsedCustomJsonArray<std::shared_ptr<RequiredConfig>>(require_items); });
}

const std::vector<ResConfig>& CompoundsConf::Require_rescoure() const {
  return mRequireRescoure.get(
      [this] { return ParsedCustomJsonArray<ResConfig>(require_rescoure); });
}

DESCRIBE_ENUM(GiftSk) { MEMBERS(None, Legacy, PetRaid, Skin); }

DESCRIBE(GiftConf, ItemConfig) { FIELDS(target_items, gift_type); }

const Type* GiftConf::ItemType() const { return &typeOf<Inv::Gift>(); }

const std::vector<LootConfig>& GiftConf::Target_items() const {
  return mTargetItems.get([this] { return ParsedCustomJsonArray<LootConfig>(target_items); });
}

}  // namespace Conf
