/*
 * Registers four fields of BagItemData and defines its item, hero and loading methods, whose
 * bodies hold NOT_BUILT() alone and read no argument.
 */
#include "inventory/BagItemData.h"

DESCRIBE(BagItemData) { FIELDS(capacity, next_decompose_ts, items, heros); }

void BagItemData::AddItem(const std::shared_ptr<Inv::Item>& /*it*/) { NOT_BUILT(); }

std::shared_ptr<Inv::Item> BagItemData::getItemByGuid(const std::string& /*item_guid*/) const {
  NOT_BUILT();
}

void BagItemData::removeItem(const Inv::Item& /*itRef*/) { NOT_BUILT(); }

// Overload resolution separates the two removals: a string is taken as a guid, an Item goes to the
// version above.
void BagItemData::removeItem(const std::string& /*item_guid*/) { NOT_BUILT(); }

void BagItemData::AddHero(const std::shared_ptr<HeroData>& /*hero*/) { NOT_BUILT(); }

void BagItemData::Clear() { NOT_BUILT(); }

void BagItemData::deserializeBagItems(const JsonMap& /*hs*/) { NOT_BUILT(); }
