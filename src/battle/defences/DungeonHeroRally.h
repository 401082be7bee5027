// Marks where the attacker's hero enters a hero dungeon.
#pragma once

#include "game/buildings/QELBuilding.h"

namespace ZVTools {

class DungeonHeroRally : public QELBuilding {
 public:
  void onStart() override {}  // nothing of what other buildings do
  DESCRIBED(DungeonHeroRally)
};

}  // namespace ZVTools
