#include "api/UpdateMissionEvent.h"

DESCRIBE(DailyAchieveEvent, ZVSnsEvent) {}

DESCRIBE(DailyAchieveEvent::Rewards) {}

DESCRIBE(UpdateMissionEvent, ZVSnsEvent) {}

DESCRIBE(UpdateMissionEvent::MissionData) {}
