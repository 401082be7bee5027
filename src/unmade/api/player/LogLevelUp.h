// Tells the backend that the player has reached another level.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class LogLevelUp : public ZVSnsEvent {
 public:
  void setData(int old_lv, int new_lv);

 private:
  static constexpr const char* api_name = "api.logLevelUp";
  DESCRIBED(LogLevelUp)
};
