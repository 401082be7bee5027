// Saved records of the hero dungeons' buildings.
#pragma once

#include "game/buildings/BuildingData.h"

struct ArmyData;

namespace ZVTools {

struct DungeonWaveData {
  std::vector<std::shared_ptr<ArmyData>> solider_list;
  int star = 0;
  DESCRIBED(DungeonWaveData)
};

struct DungeonCastleData : BuildingData {
  int order = 1;  // among the map's castles
  std::vector<std::shared_ptr<DungeonWaveData>> solider_waves;
  DESCRIBED(DungeonCastleData)
};

struct DungeonHeroRallyData : BuildingData {
  DESCRIBED(DungeonHeroRallyData)
};

}  // namespace ZVTools
