/*
 * Describes the blessing events for equipping, unequipping and composing items. Each has a payload
 * that opens with code and then lists the items touched by the action. The field lists overlap but
 * the payload types are separate, so a shared field has to be changed in each.
 */
#include "api/SendBlessEquipEvent.h"

DESCRIBE(SendBlessEquipEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// place and position are both int, and uid and targetID are both strings, so swapping either pair
// still compiles.
void SendBlessEquipEvent::SetRequestData(const std::string& /*uid*/, int /*place*/,
                                         int /*position*/, const std::string& /*targetID*/) {
  NOT_BUILT();
}

std::shared_ptr<SendBlessEquipEvent::EquipData> SendBlessEquipEvent::Data() { NOT_BUILT(); }

// Has room for two items, the one taken off and the one put on, so a swap fits into a single
// answer.
DESCRIBE(SendBlessEquipEvent::EquipData) { FIELDS(code, be_unequip_item, equip_item); }

DESCRIBE(SendBlessUnEquipEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendBlessUnEquipEvent::SetRequestData(const std::string& /*uid*/, int /*place*/,
                                           int /*position*/) {
  NOT_BUILT();
}

std::shared_ptr<SendBlessUnEquipEvent::UnEquipData> SendBlessUnEquipEvent::Data() { NOT_BUILT(); }

// The equip payload without equip_item, since unequipping puts nothing on.
DESCRIBE(SendBlessUnEquipEvent::UnEquipData) { FIELDS(code, be_unequip_item); }

DESCRIBE(SendBlessComposeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Both arguments are strings: first what is used up, then the target.
void SendBlessComposeEvent::SetRequestData(const std::string& /*used*/,
                                           const std::string& /*target*/) {
  NOT_BUILT();
}

std::shared_ptr<SendBlessComposeEvent::ComposeData> SendBlessComposeEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendBlessComposeEvent::ComposeData) { FIELDS(code, item); }

DESCRIBE(SendBlessVipComposeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendBlessVipComposeEvent::VipComposeData> SendBlessVipComposeEvent::Data() {
  NOT_BUILT();
}

// Adds player_bag to the fields of ComposeData, so bag data comes along with the composed item.
DESCRIBE(SendBlessVipComposeEvent::VipComposeData) { FIELDS(code, player_bag, item); }
