// The saved record of a timed trap.
#pragma once

#include "game/buildings/BuildingData.h"

struct TrapTimeData : BuildingData {
  int effectEndTime = 0;  // server time at which it stops working
  DESCRIBED(TrapTimeData)
};
