/*
 * Sends a horn message and asks for the horns a player can use, both those that are items and the
 * free ones. For SendHornEvent the caller sets the request; the two queries need no values from
 * outside. The list of horn items is kept after it is first read, while the other replies are read
 * anew on each Data() call.
 */
#include "api/messages/SendHornEvent.h"

#include "inventory/items/Item.h"
#include "net/requests/Reply.h"

DESCRIBE_ENUM(SendHornEvent_HornType) {
  MEMBERS(askHorn, invite, provokeP, provokeG, worldHorn, RecruitInvite, RecruitAsk);
}

DESCRIBE(SendHornEvent::HornData) { FIELDS(code, item, free_bugle, msg); }

DESCRIBE(SendHornEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendHornEvent::SetRequestData(HornType type, const std::optional<std::string>& itemGuid,
                                   const std::string& message) {
  addJsonData("type", static_cast<int>(type));
  // For a free horn the key is left out altogether, not sent empty.
  if (itemGuid) addJsonData("item_guid", *itemGuid);
  addJsonData("color_id", 0);
  addJsonData("message", message);
}

std::shared_ptr<SendHornEvent::HornData> SendHornEvent::Data() {
  return recordOf<HornData>(RecvData());
}

DESCRIBE(GetBugleInfoEvent, ZVSnsEvent) { CONSTANTS(api_name, item_type_name, bugle_type); }

const std::shared_ptr<GetBugleInfoEvent::BugleInfo>& GetBugleInfoEvent::BugleData() {
  return recordOnce(mData, RecvData());
}

int GetBugleInfoEvent::getBuglesByType(int srcNum, QELBugleID bID) {
  for (const BugleRef& horn : BugleData()->data) {
    // The server gives item codes as text, so the id is turned into text: 12 matches "12" but not
    // "012". A listed horn with num 0 returns 0, not srcNum.
    if (horn.item_code == std::to_string(bID)) return horn.num;
  }
  return srcNum;
}

void GetBugleInfoEvent::encode() {
  ZVSnsEvent::encode();
  // Added while encoding, so a caller can't forget the item type.
  addJsonData(item_type_name, bugle_type);
}

DESCRIBE(GetBugleInfoEvent::BugleRef) { FIELDS(item_code, num); }

DESCRIBE(GetBugleInfoEvent::BugleInfo) { FIELDS(data, code); }

DESCRIBE(GetFreeBugleEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetFreeBugleEvent::FreeBugleData> GetFreeBugleEvent::Data() {
  return recordOf<FreeBugleData>(RecvData());
}

// Each of these getters reads the whole reply again. A count the reply lacks stays at -1, which is
// different from 0, none left.
int GetFreeBugleEvent::FreeBugleNumber() { return Data()->free_bugle; }

int GetFreeBugleEvent::FreeRecruitNumber() { return Data()->union_bugle; }

int GetFreeBugleEvent::FreeAskNumber() { return Data()->invite_bugle; }

DESCRIBE(GetFreeBugleEvent::FreeBugleData) { FIELDS(free_bugle, union_bugle, invite_bugle); }
