// Uploads changed achievements, for which the server hands out resources at once, and fetches the
// daily reward for achievements.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/ZVSnsEvent.h"

namespace Inv {
struct Item;
}

class UpdateMissionEvent : public ZVSnsEvent {
 public:
  struct MissionData {
    int code = 0;
    ServerResData res;
    DESCRIBED(MissionData)
  };

  static bool HasNewMission();  // something has changed
  void SetMissions();
  const std::shared_ptr<MissionData>& Data();

 private:
  static constexpr const char* api_name = "api.updateMission";

  std::shared_ptr<MissionData> mData;
  DESCRIBED(UpdateMissionEvent)
};

class DailyAchieveEvent : public ZVSnsEvent {
 public:
  struct Rewards {
    int code = 0;
    ServerResData res;
    std::vector<std::shared_ptr<Inv::Item>> items;
    DESCRIBED(Rewards)
  };

  std::shared_ptr<Rewards> RecvReward();

 private:
  static constexpr const char* api_name = "event.getAchieveReward";
  DESCRIBED(DailyAchieveEvent)
};
