/*
 * Declares AlchemyData and BarracksData, two siblings derived directly from BuildingData.
 */
#pragma once

#include "game/BuildingData.h"

struct AlchemyData : BuildingData {
  DESCRIBED(AlchemyData)
};

struct BarracksData : BuildingData {
  DESCRIBED(BarracksData)
};
