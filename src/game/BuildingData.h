/*
 * Declares BuildingData, an ObjectData, and BuildingLimited, which has no base.
 */
#pragma once

#include "game/ObjectData.h"

struct BuildingData : ObjectData {
  DESCRIBED(BuildingData)
};

struct BuildingLimited {
  DESCRIBED(BuildingLimited)
};
