/*
 * Declares the event and, outside the namespace, the reply record it returns.
 */
#pragma once

#include "net/BaseServerData.h"
#include "net/ZVSnsEvent.h"

namespace QuvData {

struct PickTombstoneEvent : ZVSnsEvent {
  DESCRIBED(PickTombstoneEvent)
};

}  // namespace QuvData

struct ServerTombstoneData : QuvData::BaseServerData {
  DESCRIBED(ServerTombstoneData)
};
