/*
 * Sends crafting requests and decodes what they did to the bag. Items travel to the server as
 * GUIDs only, and the replies come back as full records, kept in the event after the first
 * reading. IsError goes through the same Data as the other readers, so asking it first costs no
 * second decoding. Nothing here changes the bag: the caller has to apply the used and gained
 * items, whereas the cleared waiting time does update the player's gems directly.
 */
#include "api/items/InvEnhanceItemEvent.h"

#include "core/json/ServerNameAttribute.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ResItem.h"
#include "net/requests/Reply.h"

namespace {

// Keeps the order and any duplicates of the list; an empty list gives an empty array. Each pointer
// must be set, as it is dereferenced at once.
JsonList guidsOf(const std::vector<std::shared_ptr<Inv::Item>>& items) {
  JsonList guids;
  for (const auto& item : items) guids.push_back(item->item_guid);
  return guids;
}

}  // namespace

DESCRIBE(InvEnhanceItemEvent::EnhanceData) {
  FIELDS(code, result, UsedItems, GainItems, svRes);
  // The reply's keys differ from the field names, so each such field needs its mark: "use_items"
  // fills UsedItems. A field renamed here must be renamed in FIELDS and MARK alike.
  MARK(UsedItems, ServerNameAttribute{"use_items"});
  MARK(GainItems, ServerNameAttribute{"items"});
  MARK(svRes, ServerNameAttribute{"res"});
}

DESCRIBE(InvEnhanceItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvEnhanceItemEvent::setEnhanceGuid(const std::string& item_guid) {
  addJsonData("item_guid", item_guid);
}

// Any code but 0 is an error. This decodes the reply if Data has not done so yet, so it belongs
// after the reply's arrival.
bool InvEnhanceItemEvent::IsError() { return Data()->code != 0; }

const std::shared_ptr<InvEnhanceItemEvent::EnhanceData>& InvEnhanceItemEvent::Data() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(InvCompoundItemEvent::IntegrateData) {
  FIELDS(code, UsedItems, CompoundItem, svRes);
  MARK(UsedItems, ServerNameAttribute{"use_items"});
  // The compounded items come under "items", the same key that the enhancing and decomposing
  // replies use for GainItems.
  MARK(CompoundItem, ServerNameAttribute{"items"});
  MARK(svRes, ServerNameAttribute{"res"});
}

DESCRIBE(InvCompoundItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvCompoundItemEvent::setEnhanceGuid(const std::string& item_guid) {
  addJsonData("item_guid", item_guid);
}

bool InvCompoundItemEvent::IsError() { return Data()->code != 0; }

const std::shared_ptr<InvCompoundItemEvent::IntegrateData>& InvCompoundItemEvent::Data() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(InvDecomposedItemsEvent::CodeInfo) { FIELDS(item_code, num); }

DESCRIBE(InvDecomposedItemsEvent::DecomposedData) {
  FIELDS(code, ItemsCodes, UsedItems, GainItems, svRes);
  MARK(ItemsCodes, ServerNameAttribute{"item_codes"});
  MARK(UsedItems, ServerNameAttribute{"use_items"});
  MARK(GainItems, ServerNameAttribute{"items"});
  MARK(svRes, ServerNameAttribute{"res"});
}

DESCRIBE(InvDecomposedItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvDecomposedItemsEvent::setDecomposedItems(
    const std::vector<std::shared_ptr<Inv::Item>>& items) {
  addJsonData("item_guids", guidsOf(items));
}

bool InvDecomposedItemsEvent::IsError() { return Data()->code != 0; }

const std::shared_ptr<InvDecomposedItemsEvent::DecomposedData>& InvDecomposedItemsEvent::Data() {
  return recordOnce(mDcData, RecvData());
}

std::vector<InvDecomposedItemsEvent::CodeInfo> InvDecomposedItemsEvent::deserializeCodeInfos(
    const JsonValue& list) {
  // Works on the list it is given and touches neither the reply nor mDcData.
  return VqJson::JsonDataReflector::Instance()
      ->getCustomGenericObjectFromArray<std::vector<CodeInfo>>(list);
}

DESCRIBE(InvClearDecomposedCDEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvClearDecomposedCDEvent::setUseGem(int gem) { addJsonData("use_gem", gem); }

void InvClearDecomposedCDEvent::reinitGem() {
  // Only "gem" is passed on from the reply; the other resources keep their default values in the
  // record.
  player().SyncServerData({.gem = recordOf<ServerResData>(RecvData())->gem});
}

DESCRIBE(InvRefineItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvRefineItemsEvent::SetRefineItems(const std::vector<std::shared_ptr<Inv::Item>>& items) {
  addJsonData("item_guids", guidsOf(items));
}

bool InvRefineItemsEvent::IsError() { return Data()->code != 0; }

const std::shared_ptr<Inv::ServerConvertItemData>& InvRefineItemsEvent::Data() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(InvSacrificeItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvSacrificeItemsEvent::SetSacrificeItems(
    const std::shared_ptr<Inv::Item>& target,
    const std::vector<std::shared_ptr<Inv::Item>>& items) {
  // The target goes under a key of its own, apart from the list of items, and must not be null.
  addJsonData("target_guid", target->item_guid);
  addJsonData("item_guids", guidsOf(items));
}

bool InvSacrificeItemsEvent::IsError() { return Data()->code != 0; }

const std::shared_ptr<Inv::ServerConvertItemData>& InvSacrificeItemsEvent::Data() {
  return recordOnce(mData, RecvData());
}

std::vector<Inv::CodeInfo> InvSacrificeItemsEvent::deserializeCodeInfos(const JsonValue& list) {
  // Decodes into Inv::CodeInfo, a different type from the CodeInfo nested in the decomposing
  // event, so the two results cannot be exchanged.
  return VqJson::JsonDataReflector::Instance()
      ->getCustomGenericObjectFromArray<std::vector<Inv::CodeInfo>>(list);
}
