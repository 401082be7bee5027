/*
 * Describes the mission update and the daily achievement event. Both reply records hold code and
 * res, and the daily one adds items.
 */
#include "api/UpdateMissionEvent.h"

DESCRIBE(UpdateMissionEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool UpdateMissionEvent::HasNewMission() { NOT_BUILT(); }

void UpdateMissionEvent::SetMissions() { NOT_BUILT(); }

// Gives a reference to the shared pointer, so a later change of that pointer shows through it.
const std::shared_ptr<UpdateMissionEvent::MissionData>& UpdateMissionEvent::Data() { NOT_BUILT(); }

DESCRIBE(UpdateMissionEvent::MissionData) { FIELDS(code, res); }

DESCRIBE(DailyAchieveEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<DailyAchieveEvent::Rewards> DailyAchieveEvent::RecvReward() { NOT_BUILT(); }

DESCRIBE(DailyAchieveEvent::Rewards) { FIELDS(code, res, items); }
