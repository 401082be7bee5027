#include "api/SendHornEvent.h"

DESCRIBE_ENUM(SendHornEvent_HornType) {
  MEMBERS(askHorn, invite, provokeP, provokeG, worldHorn, RecruitInvite, RecruitAsk);
}

DESCRIBE(GetBugleInfoEvent, ZVSnsEvent) {}

DESCRIBE(GetBugleInfoEvent::BugleInfo) {}

DESCRIBE(GetBugleInfoEvent::BugleRef) {}

DESCRIBE(GetFreeBugleEvent, ZVSnsEvent) {}

DESCRIBE(GetFreeBugleEvent::FreeBugleData) {}

DESCRIBE(SendHornEvent, ZVSnsEvent) {}

DESCRIBE(SendHornEvent_HornData) {}
