/*
 * Declares BuildingCountPreData as a plain struct and TownCenterLevelPreData as a DataAsset.
 */
#pragma once

#include "engine/store/DataAsset.h"

struct BuildingCountPreData {
  DESCRIBED(BuildingCountPreData)
};

struct TownCenterLevelPreData : DataAsset {
  DESCRIBED(TownCenterLevelPreData)
};
