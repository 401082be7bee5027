/*
 * Requests that put a blessing on, take it off, or compose blessings, with the records their
 * replies are read into. SetRequestData() comes before sending, except for the VIP composing,
 * which has no parameters of its own. Data() is for afterwards and builds its record from the raw
 * reply on each call, so a caller that needs several fields should hold on to the pointer.
 */
#include "api/items/SendBlessEquipEvent.h"

#include "inventory/blessings/BlessingItemData.h"
#include "net/requests/Reply.h"

DESCRIBE(SendBlessEquipEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendBlessEquipEvent::SetRequestData(const std::string& uid, int place, int position,
                                         const std::string& targetID) {
  addJsonData("target_item_guid", uid);
  addJsonData("place", place);
  addJsonData("position", position);
  addJsonData("target_id", targetID);
}

std::shared_ptr<SendBlessEquipEvent::EquipData> SendBlessEquipEvent::Data() {
  return recordOf<EquipData>(RecvData());
}

DESCRIBE(SendBlessEquipEvent::EquipData) { FIELDS(code, be_unequip_item, equip_item); }

DESCRIBE(SendBlessUnEquipEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendBlessUnEquipEvent::SetRequestData(const std::string& uid, int place, int position) {
  addJsonData("target_item_guid", uid);
  addJsonData("place", place);
  // The place in the bag goes out as "bag_position", whereas equipping sends its position as
  // "position".
  addJsonData("bag_position", position);
}

std::shared_ptr<SendBlessUnEquipEvent::UnEquipData> SendBlessUnEquipEvent::Data() {
  return recordOf<UnEquipData>(RecvData());
}

DESCRIBE(SendBlessUnEquipEvent::UnEquipData) { FIELDS(code, be_unequip_item); }

DESCRIBE(SendBlessComposeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendBlessComposeEvent::SetRequestData(const std::string& used, const std::string& target) {
  // The target is the second argument but has the longer key; "item_guid" alone means the blessing
  // that is used. Swapping the two strings would still compile.
  addJsonData("target_item_guid", target);
  addJsonData("item_guid", used);
}

std::shared_ptr<SendBlessComposeEvent::ComposeData> SendBlessComposeEvent::Data() {
  return recordOf<ComposeData>(RecvData());
}

DESCRIBE(SendBlessComposeEvent::ComposeData) { FIELDS(code, item); }

DESCRIBE(SendBlessVipComposeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendBlessVipComposeEvent::VipComposeData> SendBlessVipComposeEvent::Data() {
  return recordOf<VipComposeData>(RecvData());
}

DESCRIBE(SendBlessVipComposeEvent::VipComposeData) { FIELDS(code, player_bag, item); }
