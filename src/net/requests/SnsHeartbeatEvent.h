// Keeps the session alive. One request is sent again and again.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class SnsHeartbeatEvent : public ZVSnsEvent {
 public:
  void OnSent() override;

 private:
  static constexpr const char* api_name = "api.postHeartBeat";
  DESCRIBED(SnsHeartbeatEvent)
};
