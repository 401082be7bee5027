#pragma once

#include "game/BuildingData.h"

struct SlimeTowerData : BuildingData {
  DESCRIBED(SlimeTowerData)
};
