// Carries several requests as one: what belongs together, and all that wait when the game ends.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class SendQuitAllEvents : public ZVSnsEvent {
  static constexpr const char* api_name = "batch.sendAllMessages";
  DESCRIBED(SendQuitAllEvents)
};
