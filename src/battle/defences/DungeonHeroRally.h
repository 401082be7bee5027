#pragma once

#include "game/QELBuilding.h"

namespace ZVTools {

class DungeonHeroRally : public QELBuilding {
 public:
  DESCRIBED(DungeonHeroRally)
};

}  // namespace ZVTools
