#include "battle/defences/DungeonCastleData.h"

namespace ZVTools {

DESCRIBE(DungeonCastleData, BuildingData) {}

DESCRIBE(DungeonHeroRallyData, BuildingData) {}

DESCRIBE(DungeonWaveData) {}

}  // namespace ZVTools
