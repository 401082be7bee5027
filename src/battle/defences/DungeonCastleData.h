#pragma once

#include "game/BuildingData.h"

namespace ZVTools {

struct DungeonCastleData : BuildingData {
  DESCRIBED(DungeonCastleData)
};

struct DungeonHeroRallyData : BuildingData {
  DESCRIBED(DungeonHeroRallyData)
};

struct DungeonWaveData {
  DESCRIBED(DungeonWaveData)
};

}  // namespace ZVTools
