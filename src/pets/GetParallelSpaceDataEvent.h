/*
 * Declares the get and unlock events; only the get event nests its own ServerData.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace QelPet {

struct GetParallelSpaceDataEvent : ZVSnsEvent {
  struct ServerData {
    DESCRIBED(ServerData)
  };
  DESCRIBED(GetParallelSpaceDataEvent)
};

struct UnlockParallelSpaceDataEvent : ZVSnsEvent {
  DESCRIBED(UnlockParallelSpaceDataEvent)
};

}  // namespace QelPet
