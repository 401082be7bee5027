/*
 * Declares the server list event with its nested ServerData, and two records beside it.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct CaesarData {
  DESCRIBED(CaesarData)
};

struct GetVirtualServersEvent : ZVSnsEvent {
  struct ServerData {
    DESCRIBED(ServerData)
  };
  DESCRIBED(GetVirtualServersEvent)
};

struct SenateData {
  DESCRIBED(SenateData)
};
