/*
 * Describes the saved fields of a dungeon castle's waves and of the castle's record, which builds
 * on BuildingData.
 */
#include "battle/defences/DungeonCastleData.h"

namespace ZVTools {

DESCRIBE(DungeonWaveData) { FIELDS(solider_list, star); }

DESCRIBE(DungeonCastleData, BuildingData) { FIELDS(order, solider_waves); }

DESCRIBE(DungeonHeroRallyData, BuildingData) {}

}  // namespace ZVTools
