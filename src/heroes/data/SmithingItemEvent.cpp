/*
 * Fills the smithing requests with their parameters and turns the replies into typed records.
 * SmithingManager sends them and applies what comes back.
 */
#include "heroes/data/SmithingItemEvent.h"

#include "inventory/items/Item.h"
#include "inventory/items/SmithData.h"
#include "net/requests/Reply.h"

namespace QuvData {

DESCRIBE(SmithingItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SmithingItemEvent::SetCustomData(const std::string& target_guid, int target_smithing_level,
                                      const std::vector<std::string>& item_guids) {
  addJsonData("target_guid", target_guid);
  addJsonData("target_smithing_level", target_smithing_level);
  // One entry for each guid, in the order given; without guids the list is sent empty.
  addJsonData("item_guids", JsonList(item_guids.begin(), item_guids.end()));
}

// The record is built from the received data, so this is of use only once the reply is there.
std::shared_ptr<SmithingItemEvent::SmithServerData> SmithingItemEvent::Data() {
  return recordOf<SmithServerData>(RecvData());
}

DESCRIBE(SmithingItemEvent::SmithServerData, Sns::BaseServerData) {
  FIELDS(res, use_items, smithing_item_list);
}

DESCRIBE(UpgradeSmithingItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void UpgradeSmithingItemEvent::SetCustomData(const std::string& target_guid,
                                             int target_smithing_level) {
  addJsonData("target_guid", target_guid);
  addJsonData("target_smithing_level", target_smithing_level);
}

std::shared_ptr<UpgradeSmithingItemEvent::SmithServerData> UpgradeSmithingItemEvent::Data() {
  return recordOf<SmithServerData>(RecvData());
}

// Unlike the reply to smithing, this one has no resources and no used items, so the caller has
// only the smithing list to apply.
DESCRIBE(UpgradeSmithingItemEvent::SmithServerData, Sns::BaseServerData) {
  FIELDS(smithing_item_list);
}

DESCRIBE(GetSmithingItemListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

}  // namespace QuvData
