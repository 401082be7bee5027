// Sends the layout of the edited map to the server.
#pragma once

#include "net/requests/ZVSnsEvent.h"

struct UploadMapDataEvent : ZVSnsEvent {
  void setData();

 private:
  static constexpr const char* api_name = "setting.uploadMapData";
  DESCRIBED(UploadMapDataEvent)
};
