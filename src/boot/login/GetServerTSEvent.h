// The server's time.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class GetServerTSEvent : public ZVSnsEvent {
 public:
  double server_time = 0;  // seconds

  void setData() {}  // no parameters
  void getData();

 private:
  static constexpr const char* api_name = "api.getServerTS";
  DESCRIBED(GetServerTSEvent)
};
