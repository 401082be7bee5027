/*
 * Derives both the event and its nested reply from the SetSingleMapData pair, so either can be
 * handled through its base.
 */
#pragma once

#include "modes/SetSingleMapData.h"

namespace SinglePlayEvents {

struct SetEmpireChallengeData : SetSingleMapData {
  struct EPRspServerData : SetSingleMapData_RspServerData {
    DESCRIBED(EPRspServerData)
  };
  DESCRIBED(SetEmpireChallengeData)
};

}  // namespace SinglePlayEvents
