#include "base/DungeonObstacle.h"

namespace QuvLua {

DESCRIBE(DungeonObstacle, QELBuilding) {}

DESCRIBE(DungeonObstacleData, BuildingData) {}

}  // namespace QuvLua
