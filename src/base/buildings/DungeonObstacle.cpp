/*
 * Overrides a removable building so that entering idle, entering the upgrade state and starting an
 * upgrade all end with the dirty flag off. It offers only the base and remove operations, and
 * ForceDestroy takes it away without either.
 */
#include "base/buildings/DungeonObstacle.h"

#include "base/scene/BuildSceneManager.h"
#include "game/objects/MessageRouter.h"

namespace QuvLua {

DESCRIBE(DungeonObstacleData, BuildingData) {}

DESCRIBE(DungeonObstacle, RemovableBuilding) { FUNCTIONS(ForceDestroy); }

// It belongs to the battle, and no upload takes it along.
void DungeonObstacle::StateIdle() {
  QELBuilding::StateIdle();
  // This has to follow the base call, or a flag set there would remain.
  Dirty(false);
}

void DungeonObstacle::StateUpgrade() {
  QELBuilding::StateUpgrade();
  Dirty(false);
}

void DungeonObstacle::Upgrade() {
  QELBuilding::Upgrade();
  Dirty(false);
}

QELBuilding::OperateList DungeonObstacle::OperateCodes() {
  InitBaseCode();
  AddRemoveCodes();
  return mOps;
}

void DungeonObstacle::ForceDestroy() {
  // The obstacle names itself on both sides of the message, and sends it before it is taken away.
  MessageRouter::instance()->SendMessage(MSG_ChangeState, uID, uID, 0);
  TakeAway();
}

}  // namespace QuvLua
