/*
 * Pairs an event with its reply type, which the event exposes as RspServerData.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace SinglePlayEvents {

// Declared ahead because SetSingleMapData aliases it before the full definition.
struct SetSingleMapData_RspServerData;

struct SetSingleMapData : ZVSnsEvent {
  using RspServerData = SetSingleMapData_RspServerData;
  DESCRIBED(SetSingleMapData)
};

struct SetSingleMapData_RspServerData {
  // Virtual so that a derived reply such as EPRspServerData is destroyed properly through a base
  // pointer.
  virtual ~SetSingleMapData_RspServerData() = default;
  DESCRIBED(SetSingleMapData_RspServerData)
};

}  // namespace SinglePlayEvents
