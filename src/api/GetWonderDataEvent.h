/*
 * Declares the wonder events in the SnsWonder namespace. The load and enhance answers are defined
 * outside their events and aliased back in, while the save event nests both of its structs.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace SnsWonder {

// Needed before the events, since their aliases name these types ahead of the definitions.
struct EnhanceWonderDataEvent_ServerEnhanceData;
struct GetWonderDataEvent_ServerWonderData;

struct EnhanceWonderDataEvent : ZVSnsEvent {
  using ServerEnhanceData = EnhanceWonderDataEvent_ServerEnhanceData;
  struct WonderCurrency {
    DESCRIBED(WonderCurrency)
  };
  DESCRIBED(EnhanceWonderDataEvent)
};

struct EnhanceWonderDataEvent_ServerEnhanceData {
  DESCRIBED(EnhanceWonderDataEvent_ServerEnhanceData)
};

struct GetWonderDataEvent : ZVSnsEvent {
  using ServerWonderData = GetWonderDataEvent_ServerWonderData;
  struct WonderCurrency {
    DESCRIBED(WonderCurrency)
  };
  DESCRIBED(GetWonderDataEvent)
};

// The type behind GetWonderDataEvent::ServerWonderData. SaveWonderBuildingEvent has a
// ServerWonderData of its own that is unrelated to it.
struct GetWonderDataEvent_ServerWonderData {
  DESCRIBED(GetWonderDataEvent_ServerWonderData)
};

struct SaveWonderBuildingEvent : ZVSnsEvent {
  struct ServerWonderData {
    DESCRIBED(ServerWonderData)
  };
  struct WonderCurrency {
    DESCRIBED(WonderCurrency)
  };
  DESCRIBED(SaveWonderBuildingEvent)
};

}  // namespace SnsWonder
