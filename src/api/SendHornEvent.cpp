/*
 * Describes the horn event, two bugle events and their records, and gives the horn types their
 * names. A horn is requested with a type, an optional item guid and a message.
 */
#include "api/SendHornEvent.h"

// The numbers are set in the header and don't follow the position in this list: RecruitInvite is
// the sixth name, yet its value is 101 and not 5.
DESCRIBE_ENUM(SendHornEvent_HornType) {
  MEMBERS(askHorn, invite, provokeP, provokeG, worldHorn, RecruitInvite, RecruitAsk);
}

DESCRIBE(SendHornEvent::HornData) { FIELDS(code, item, free_bugle, msg); }

DESCRIBE(SendHornEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The optional keeps a missing item guid distinct from an empty one, so callers without an item
// pass std::nullopt.
void SendHornEvent::SetRequestData(HornType /*type*/,
                                   const std::optional<std::string>& /*itemGuid*/,
                                   const std::string& /*message*/) {
  NOT_BUILT();
}

std::shared_ptr<SendHornEvent::HornData> SendHornEvent::Data() { NOT_BUILT(); }

DESCRIBE(GetBugleInfoEvent, ZVSnsEvent) { CONSTANTS(api_name, item_type_name, bugle_type); }

// Returns a reference to the shared pointer, not a copy; a caller who wants to hold on to the info
// has to copy the pointer.
const std::shared_ptr<GetBugleInfoEvent::BugleInfo>& GetBugleInfoEvent::BugleData() { NOT_BUILT(); }

int GetBugleInfoEvent::getBuglesByType(int /*srcNum*/, QELBugleID /*bID*/) { NOT_BUILT(); }

void GetBugleInfoEvent::encode() { NOT_BUILT(); }

DESCRIBE(GetBugleInfoEvent::BugleRef) { FIELDS(item_code, num); }

DESCRIBE(GetBugleInfoEvent::BugleInfo) { FIELDS(data, code); }

DESCRIBE(GetFreeBugleEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetFreeBugleEvent::FreeBugleData> GetFreeBugleEvent::Data() { NOT_BUILT(); }

int GetFreeBugleEvent::FreeBugleNumber() { NOT_BUILT(); }

int GetFreeBugleEvent::FreeRecruitNumber() { NOT_BUILT(); }

int GetFreeBugleEvent::FreeAskNumber() { NOT_BUILT(); }

// Has no code field, unlike HornData and BugleInfo.
DESCRIBE(GetFreeBugleEvent::FreeBugleData) { FIELDS(free_bugle, union_bugle, invite_bugle); }
