/*
 * Declares the collector's record on top of the BuildingData fields.
 */
#pragma once

#include "game/BuildingData.h"

struct ResourceCollectorData : BuildingData {
  DESCRIBED(ResourceCollectorData)
};
