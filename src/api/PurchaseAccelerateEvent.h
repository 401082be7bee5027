/*
 * Declares the speed-up and exchange events, with the exchange answer nested in its own event.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct ExchangeResEvent : ZVSnsEvent {
  struct ServerData {
    DESCRIBED(ServerData)
  };
  DESCRIBED(ExchangeResEvent)
};

struct GetAccelerateBuildingsEvent : ZVSnsEvent {
  DESCRIBED(GetAccelerateBuildingsEvent)
};

struct PurchaseAccelerateEvent : ZVSnsEvent {
  DESCRIBED(PurchaseAccelerateEvent)
};
