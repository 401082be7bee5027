/*
 * Extends BuildingData for huts, so a hut can stand wherever a BuildingData is expected.
 */
#pragma once

#include "game/BuildingData.h"

struct HutData : BuildingData {
  DESCRIBED(HutData)
};
