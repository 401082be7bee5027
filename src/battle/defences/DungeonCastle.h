#pragma once

#include "game/QELBuilding.h"

namespace ZVTools {

class DungeonCastle : public QELBuilding {
 public:
  DESCRIBED(DungeonCastle)
};

}  // namespace ZVTools
