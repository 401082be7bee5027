/*
 * Declares BuildingAreaManager and the two states of a tile, 0 and 1.
 */
#pragma once

#include "engine/object/Component.h"

enum class TileState : int { UNOCCUPIED = 0, OCCUPANCY = 1 };

class BuildingAreaManager : public Component {
 public:
  DESCRIBED(BuildingAreaManager)
};
