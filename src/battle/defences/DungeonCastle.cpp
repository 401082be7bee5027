#include "battle/defences/DungeonCastle.h"

namespace ZVTools {

DESCRIBE(DungeonCastle, QELBuilding) {}

}  // namespace ZVTools
