// Short notes to the backend.
#pragma once

#include "net/requests/ZVSnsEvent.h"

// The player goes.
class GameOfflineEvent : public ZVSnsEvent {
 private:
  static constexpr const char* api_name = "api.offline";
  DESCRIBED(GameOfflineEvent)
};

// An error on this device.
class ClientLogEvent : public ZVSnsEvent {
 public:
  void setData(const std::string& logString, const std::string& stackTrace);

 private:
  static constexpr const char* api_name = "api.clientLog";
  DESCRIBED(ClientLogEvent)
};

// How full the alliance castle is.
class UpdateSoldierVolEvent : public ZVSnsEvent {
 public:
  void setData(int curVol, int totalVol);

 private:
  static constexpr const char* api_name = "union.updateSoldierVol";
  DESCRIBED(UpdateSoldierVolEvent)
};
