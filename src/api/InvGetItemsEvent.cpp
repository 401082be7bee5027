/*
 * Describes the inventory events that fetch, move, equip, smash, drop and clear items, each with
 * its own api_name. The move and equip events take whole Inv::Item objects, whereas smash takes an
 * item's guid and drop takes an item code.
 */
#include "api/InvGetItemsEvent.h"

DESCRIBE(InvGetItemsEvent, ZVSnsEvent) {
  // playerUID is stored per event, so two fetch events can refer to different players.
  FIELDS(playerUID);
  CONSTANTS(api_name);
}

std::shared_ptr<JsonMap> InvGetItemsEvent::NewGetItemsData(const std::string& /*uid*/) {
  NOT_BUILT();
}

void InvGetItemsEvent::encode() { NOT_BUILT(); }

DESCRIBE(InvMoveItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvMoveItemsEvent::setMovedItems(const std::vector<std::shared_ptr<Inv::Item>>& /*items*/) {
  NOT_BUILT();
}

DESCRIBE(InvMoveEquipItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Adds a target number to the item list, which the plain move event does not take.
void InvMoveEquipItemEvent::setTargetAndItems(
    int /*target*/, const std::vector<std::shared_ptr<Inv::Item>>& /*items*/) {
  NOT_BUILT();
}

DESCRIBE(InvSmashItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvSmashItemEvent::setSmashGuid(const std::string& /*item_guid*/) { NOT_BUILT(); }

DESCRIBE_ENUM(InvSmashItemEvent::ToWhat) { MEMBERS(None, Hero, Building); }

DESCRIBE(InvDropItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Takes a code, not a guid as setSmashGuid does. Both are strings, so the compiler will not catch
// one passed for the other.
void InvDropItemsEvent::setItemCode(const std::string& /*item_code*/) { NOT_BUILT(); }

DESCRIBE(InvClearItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }
