/*
 * Builds the requests that read, move, equip, delete and drop items of the bag. Moves send whole
 * items as JSON, while deleting needs only a GUID and dropping only an item code. The replies stay
 * raw maps for the caller to interpret. Moving also alters the local items, clearing their pending
 * change as soon as the request is filled.
 */
#include "api/items/InvGetItemsEvent.h"

#include "core/json/JsonDataReflector.h"
#include "inventory/items/Item.h"

namespace {

JsonList mapsOf(const std::vector<std::shared_ptr<Inv::Item>>& items) {
  return VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(items);
}

}  // namespace

DESCRIBE(InvGetItemsEvent, ZVSnsEvent) {
  FIELDS(playerUID);
  CONSTANTS(api_name);
}

std::shared_ptr<JsonMap> InvGetItemsEvent::NewGetItemsData(const std::string& uid) {
  return std::make_shared<JsonMap>(JsonMap{{"uid", uid}});
}

void InvGetItemsEvent::encode() {
  addJsonData("uid", playerUID);
  ZVSnsEvent::encode();
}

DESCRIBE(InvMoveItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvMoveItemsEvent::setMovedItems(const std::vector<std::shared_ptr<Inv::Item>>& items) {
  addJsonData("items", mapsOf(items));
  for (const auto& item : items) {
    // The change is captured before the next line clears it; in the other order a refusal would
    // restore None. An item is thus sent once, and becomes pending again only if the server
    // refuses.
    WhenRefused({item, [item = item.get(), change = item->OpType()] { item->OpType(change); }});
    item->OpType(Inv::Item::CType::None);
  }
}

DESCRIBE(InvMoveEquipItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvMoveEquipItemEvent::setTargetAndItems(
    int target, const std::vector<std::shared_ptr<Inv::Item>>& items) {
  addJsonData("target_id", target);
  // Unlike setMovedItems, this leaves each item's OpType as it was.
  addJsonData("items", mapsOf(items));
}

DESCRIBE(InvSmashItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvSmashItemEvent::setSmashGuid(const std::string& item_guid) {
  addJsonData("item_guid", item_guid);
}

DESCRIBE_ENUM(InvSmashItemEvent::ToWhat) { MEMBERS(None, Hero, Building); }

DESCRIBE(InvDropItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvDropItemsEvent::setItemCode(const std::string& item_code) {
  addJsonData("item_code", item_code);
  addJsonData("num", 1);
}

DESCRIBE(InvClearItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }
