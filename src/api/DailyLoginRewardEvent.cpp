#include "api/DailyLoginRewardEvent.h"

DESCRIBE(DailyLoginRewardEvent, ZVSnsEvent) {}

DESCRIBE(DailyLoginRewardEvent::Rewards) {}

DESCRIBE(DailyReceiveRewardEvent, ZVSnsEvent) {}

DESCRIBE(DailyReceiveRewardEvent::Rewards) {}

DESCRIBE(GetNextAwardTimeEvent, ZVSnsEvent) {}

DESCRIBE(RewardCodeEvent, ZVSnsEvent) {}
