// Stands where a layout has walls, in battles that nobody may break through.
#pragma once

#include "base/nature/RemovableBuilding.h"
#include "game/buildings/BuildingData.h"
#include "game/objects/QELObjectID.h"

namespace QuvLua {

struct DungeonObstacleData : BuildingData {
  DungeonObstacleData() { objectID = BID_DungeonObstacle; }
  DESCRIBED(DungeonObstacleData)
};

class DungeonObstacle : public RemovableBuilding {
 public:
  void StateIdle() override;
  void StateUpgrade() override;
  void Upgrade() override;
  QELBuilding::OperateList OperateCodes() override;
  bool IsObstacle() const override { return true; }
  bool NotWalkable() const override { return true; }
  int ObstacleCost() const override { return 99999999; }

  void ForceDestroy();
  DESCRIBED(DungeonObstacle)
};

}  // namespace QuvLua
