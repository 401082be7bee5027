#pragma once

#include "game/BuildingData.h"

struct GuardianEagleData : BuildingData {
  DESCRIBED(GuardianEagleData)
};
