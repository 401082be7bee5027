/*
 * Declares four event types for single play: GetSingleMapEvents derives from ZVSnsEvent, the other
 * three from CommonSnsEvent.
 */
#pragma once

#include "net/CommonSnsEvent.h"
#include "net/ZVSnsEvent.h"

namespace SinglePlayEvents {

struct GetSingleMapEvents : ZVSnsEvent {
  DESCRIBED(GetSingleMapEvents)
};

struct PurchaseEnergyData : CommonSnsEvent {
  DESCRIBED(PurchaseEnergyData)
};

struct RequestAllData : CommonSnsEvent {
  DESCRIBED(RequestAllData)
};

struct RequestEnergyData : CommonSnsEvent {
  DESCRIBED(RequestEnergyData)
};

}  // namespace SinglePlayEvents
