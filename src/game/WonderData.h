/*
 * Declares WonderData, a BuildingData with a DESCRIBED entry of its own.
 */
#pragma once

#include "game/BuildingData.h"

struct WonderData : BuildingData {
  DESCRIBED(WonderData)
};
