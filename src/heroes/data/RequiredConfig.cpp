/*
 * Gathers the bag items that can pay for a crafting requirement, and describes the crafting
 * records.
 */
#include "heroes/data/RequiredConfig.h"

#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"

DESCRIBE(RequiredConfig) { FIELDS(name, item_code, level, number); }

// Replaces the list of the previous call. The result refers to mLeftRefs, so a later call changes
// what an earlier caller still holds.
const RequiredConfig::ItemList& RequiredConfig::SetBagItems(const std::string& guid,
                                                            bool includeUpgrade) {
  mLeftRefs =
      ItemDataManager::Instance()->getSameItemsByCode(guid, item_code, Inv::Item::InTheBag, level);
  if (!includeUpgrade) {
    std::erase_if(mLeftRefs, [](const auto& item) { return !item->IsBeConsumed(); });
  }
  return mLeftRefs;
}

DESCRIBE(Resouce_BreakdownConfig) { FIELDS(resouce_type, number); }

DESCRIBE(EquipmentPredefinedData) {
  FIELDS(name, requiredGold, requiredIron, rate, requirements, benefits);
}
