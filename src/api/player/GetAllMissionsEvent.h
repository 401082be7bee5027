// The player's achievements, and the recommended ones that guide a new player: read at the login,
// and uploaded where they have changed.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class GetAllMissionsEvent : public ZVSnsEvent {
 public:
  void setData() {}  // no parameters
  void getData();
  static void SetMissionDatas(const std::shared_ptr<JsonMap>& map);

 private:
  static constexpr const char* api_name = "mission.getAchievements";
  DESCRIBED(GetAllMissionsEvent)
};

class GetAllNewerMissionsEvent : public ZVSnsEvent {
 public:
  void setData() {}  // no parameters
  void getData();
  static void SetNewerMissionDatas(const std::shared_ptr<JsonMap>& map);

 private:
  static constexpr const char* api_name = "mission.getMissions";
  DESCRIBED(GetAllNewerMissionsEvent)
};

// These two give false when nothing has changed.
class SetMissionEvent : public ZVSnsEvent {
 public:
  bool setData();

 private:
  static constexpr const char* api_name = "mission.setMissions";
  DESCRIBED(SetMissionEvent)
};

class SetNewerMissionsEvent : public ZVSnsEvent {
 public:
  bool setData();

 private:
  static constexpr const char* api_name = "mission.setNewerMissions";
  DESCRIBED(SetNewerMissionsEvent)
};
