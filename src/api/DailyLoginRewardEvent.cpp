/*
 * Describes the requests for daily rewards, reward codes and the next award time to the reflection
 * macros, each derived from ZVSnsEvent with api_name as a constant.
 */
#include "api/DailyLoginRewardEvent.h"

DESCRIBE(DailyLoginRewardEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<DailyLoginRewardEvent::Rewards> DailyLoginRewardEvent::RecvReward() { NOT_BUILT(); }

// Holds the state of the login days; the Rewards of DailyReceiveRewardEvent is a separate type
// that lists gold, oil, gem and items.
DESCRIBE(DailyLoginRewardEvent::Rewards) { FIELDS(code, day, time, interval, achieve); }

DESCRIBE(DailyReceiveRewardEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<DailyReceiveRewardEvent::Rewards> DailyReceiveRewardEvent::RecvReward() {
  NOT_BUILT();
}

DESCRIBE(DailyReceiveRewardEvent::Rewards) { FIELDS(code, gold, oil, gem, items); }

DESCRIBE(RewardCodeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void RewardCodeEvent::setData(const std::string& /*code*/) { NOT_BUILT(); }

void RewardCodeEvent::getData() { NOT_BUILT(); }

std::shared_ptr<QuvData::BaseServerData> RewardCodeEvent::Data() { NOT_BUILT(); }

int RewardCodeEvent::getResult() { NOT_BUILT(); }

DESCRIBE(GetNextAwardTimeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetNextAwardTimeEvent::getData() { NOT_BUILT(); }
