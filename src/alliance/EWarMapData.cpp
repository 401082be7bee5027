/*
 * Registers empty descriptions for three map data types, one derived from another.
 */
#include "alliance/EWarMapData.h"

namespace EWarData {

DESCRIBE(EWarMapData) {}

DESCRIBE(EWarBattleData, EWarMapData) {}

DESCRIBE(EWarNewMapData) {}

}  // namespace EWarData
