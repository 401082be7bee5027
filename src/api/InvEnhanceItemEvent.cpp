/*
 * Describes the inventory events that change items: enhance, compound, decompose, refine and
 * sacrifice, plus one that clears the decompose cooldown. The first three have payload types of
 * their own, in which marks link the C++ members to the server's keys. Refine and sacrifice are
 * both typed on Inv::ServerConvertItemData instead. In the three local payloads the keys
 * use_items, items and res recur, though the member behind items varies.
 */
#include "api/InvEnhanceItemEvent.h"

#include "core/ServerNameAttribute.h"
#include "inventory/ResItem.h"

// code and result carry no mark; the other three members have server names that differ from their
// own.
DESCRIBE(InvEnhanceItemEvent::EnhanceData) {
  FIELDS(code, result, UsedItems, GainItems, svRes);
  MARK(UsedItems, ServerNameAttribute{"use_items"});
  // The bare key items stands for the gained items, while the spent ones are under use_items;
  // exchanging the two strings would swap gains and costs.
  MARK(GainItems, ServerNameAttribute{"items"});
  MARK(svRes, ServerNameAttribute{"res"});
}

DESCRIBE(InvEnhanceItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvEnhanceItemEvent::setEnhanceGuid(const std::string& /*item_guid*/) { NOT_BUILT(); }

bool InvEnhanceItemEvent::IsError() { NOT_BUILT(); }

const std::shared_ptr<InvEnhanceItemEvent::EnhanceData>& InvEnhanceItemEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(InvCompoundItemEvent::IntegrateData) {
  FIELDS(code, UsedItems, CompoundItem, svRes);
  MARK(UsedItems, ServerNameAttribute{"use_items"});
  // The same items key that feeds GainItems in the enhance and decompose payloads is tied to
  // CompoundItem here.
  MARK(CompoundItem, ServerNameAttribute{"items"});
  MARK(svRes, ServerNameAttribute{"res"});
}

DESCRIBE(InvCompoundItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvCompoundItemEvent::setEnhanceGuid(const std::string& /*item_guid*/) { NOT_BUILT(); }

bool InvCompoundItemEvent::IsError() { NOT_BUILT(); }

const std::shared_ptr<InvCompoundItemEvent::IntegrateData>& InvCompoundItemEvent::Data() {
  NOT_BUILT();
}

// Pairs an item code with a number, so a stack can be given as one entry instead of a repeated
// code.
DESCRIBE(InvDecomposedItemsEvent::CodeInfo) { FIELDS(item_code, num); }

DESCRIBE(InvDecomposedItemsEvent::DecomposedData) {
  FIELDS(code, ItemsCodes, UsedItems, GainItems, svRes);
  // Adds a key that the enhance and compound payloads lack. item_codes is separate from items,
  // which is tied to GainItems.
  MARK(ItemsCodes, ServerNameAttribute{"item_codes"});
  MARK(UsedItems, ServerNameAttribute{"use_items"});
  MARK(GainItems, ServerNameAttribute{"items"});
  MARK(svRes, ServerNameAttribute{"res"});
}

DESCRIBE(InvDecomposedItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvDecomposedItemsEvent::setDecomposedItems(
    const std::vector<std::shared_ptr<Inv::Item>>& /*items*/) {
  NOT_BUILT();
}

bool InvDecomposedItemsEvent::IsError() { NOT_BUILT(); }

const std::shared_ptr<InvDecomposedItemsEvent::DecomposedData>& InvDecomposedItemsEvent::Data() {
  NOT_BUILT();
}

// Returns the CodeInfo entries by value, so the resulting vector is independent of the JsonValue
// passed in.
std::vector<InvDecomposedItemsEvent::CodeInfo> InvDecomposedItemsEvent::deserializeCodeInfos(
    const JsonValue& /*list*/) {
  NOT_BUILT();
}

DESCRIBE(InvClearDecomposedCDEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvClearDecomposedCDEvent::setUseGem(int /*gem*/) { NOT_BUILT(); }

void InvClearDecomposedCDEvent::reinitGem() { NOT_BUILT(); }

DESCRIBE(InvRefineItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvRefineItemsEvent::SetRefineItems(const std::vector<std::shared_ptr<Inv::Item>>& /*items*/) {
  NOT_BUILT();
}

bool InvRefineItemsEvent::IsError() { NOT_BUILT(); }

// Shares its type with InvSacrificeItemsEvent::Data(), so code that handles a conversion result
// can serve both events.
const std::shared_ptr<Inv::ServerConvertItemData>& InvRefineItemsEvent::Data() { NOT_BUILT(); }

DESCRIBE(InvSacrificeItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The target is passed apart from the item list, which keeps the item being worked on distinct
// from the others.
void InvSacrificeItemsEvent::SetSacrificeItems(
    const std::shared_ptr<Inv::Item>& /*target*/,
    const std::vector<std::shared_ptr<Inv::Item>>& /*items*/) {
  NOT_BUILT();
}

bool InvSacrificeItemsEvent::IsError() { NOT_BUILT(); }

const std::shared_ptr<Inv::ServerConvertItemData>& InvSacrificeItemsEvent::Data() { NOT_BUILT(); }

// Gives Inv::CodeInfo, not the InvDecomposedItemsEvent::CodeInfo that the decompose event's method
// of the same name returns.
std::vector<Inv::CodeInfo> InvSacrificeItemsEvent::deserializeCodeInfos(const JsonValue& /*list*/) {
  NOT_BUILT();
}
