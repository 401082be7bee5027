#pragma once

#include "game/BuildingData.h"

struct TrapTimeData : BuildingData {
  DESCRIBED(TrapTimeData)
};
