/*
 * Declares a finder on AStarPathBase and two records for cells.
 */
#pragma once

#include "game/AStarPathBase.h"

class AStarPathMicro : public AStarPathBase {
 public:
  DESCRIBED(AStarPathMicro)
};

struct TileUnit {
  DESCRIBED(TileUnit)
};

struct WalkableSurround {
  DESCRIBED(WalkableSurround)
};
