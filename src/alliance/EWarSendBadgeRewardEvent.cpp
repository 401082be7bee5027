/*
 * Describes two ZVSnsEvent types, one for a union's badge list and one for a badge reward chosen
 * by index, each with its own api_name constant.
 */
#include "alliance/EWarSendBadgeRewardEvent.h"

DESCRIBE(EWarGetBadgeListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EWarGetBadgeListEvent::SetUnionId(const std::string& /*union_id*/) { NOT_BUILT(); }

// This and the reward event's Data return a reference to a shared pointer; copy it to share
// ownership.
const std::shared_ptr<EWarData::BadgeData>& EWarGetBadgeListEvent::Data() { NOT_BUILT(); }

DESCRIBE(EWarSendBadgeRewardEvent::BadgeRewardData) { FIELDS(code, index, gold, reward_id); }

DESCRIBE(EWarSendBadgeRewardEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EWarSendBadgeRewardEvent::SetIndex(int /*idx*/) { NOT_BUILT(); }

const std::shared_ptr<EWarSendBadgeRewardEvent::BadgeRewardData>& EWarSendBadgeRewardEvent::Data() {
  NOT_BUILT();
}
