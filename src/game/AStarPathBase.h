#pragma once

#include "engine/object/Component.h"

class AStarPathBase : public Component {
 public:
  enum class AStarResult : int {};
  enum class TileState : int { WALKABLE = 0, UNWALKABLE = 1 };
  DESCRIBED(AStarPathBase)
};
