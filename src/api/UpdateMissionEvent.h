/*
 * Declares the mission update and daily achievement events, each with its reply record nested.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct DailyAchieveEvent : ZVSnsEvent {
  struct Rewards {
    DESCRIBED(Rewards)
  };
  DESCRIBED(DailyAchieveEvent)
};

struct UpdateMissionEvent : ZVSnsEvent {
  struct MissionData {
    DESCRIBED(MissionData)
  };
  DESCRIBED(UpdateMissionEvent)
};
