/*
 * Fills in and reads two requests about badges, one for the list and one for a claim. The setters
 * put the parameter into the JSON data, so they come before sending, and Data gives the reply as a
 * record once it has arrived.
 */
#include "alliance/war_results/EWarSendBadgeRewardEvent.h"

#include "alliance/war_results/FlagRewards.h"
#include "net/requests/Reply.h"

DESCRIBE(EWarGetBadgeListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EWarGetBadgeListEvent::SetUnionId(const std::string& union_id) {
  addJsonData("union_id", union_id);
}

const std::shared_ptr<EWarData::BadgeData>& EWarGetBadgeListEvent::Data() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(EWarSendBadgeRewardEvent::BadgeRewardData) { FIELDS(code, index, gold, reward_id); }

DESCRIBE(EWarSendBadgeRewardEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EWarSendBadgeRewardEvent::SetIndex(int idx) { addJsonData("index", idx); }

const std::shared_ptr<EWarSendBadgeRewardEvent::BadgeRewardData>& EWarSendBadgeRewardEvent::Data() {
  return recordOnce(mData, RecvData());
}
