/*
 * Declares a building class and its data record, each extending the matching shared base.
 */
#pragma once

#include "game/BuildingData.h"
#include "game/QELBuilding.h"

namespace QuvLua {

class DungeonObstacle : public QELBuilding {
 public:
  DESCRIBED(DungeonObstacle)
};

struct DungeonObstacleData : BuildingData {
  DESCRIBED(DungeonObstacleData)
};

}  // namespace QuvLua
