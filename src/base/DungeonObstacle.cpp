/*
 * Ties a building class and its data record to their bases, QELBuilding and BuildingData.
 * ForceDestroy is the one function listed by name.
 */
#include "base/DungeonObstacle.h"

namespace QuvLua {

DESCRIBE(DungeonObstacleData, BuildingData) {}

DESCRIBE(DungeonObstacle, QELBuilding) { FUNCTIONS(ForceDestroy); }

void DungeonObstacle::StateIdle() { NOT_BUILT(); }

void DungeonObstacle::StateUpgrade() { NOT_BUILT(); }

void DungeonObstacle::Upgrade() { NOT_BUILT(); }

void DungeonObstacle::CancelUpgrade() { NOT_BUILT(); }

QELBuilding::OperateList DungeonObstacle::OperateCodes() { NOT_BUILT(); }

void DungeonObstacle::ForceDestroy() { NOT_BUILT(); }

}  // namespace QuvLua
