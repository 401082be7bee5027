/*
 * Declares a finder on AStarPathBase and the PathInfo record.
 */
#pragma once

#include "game/AStarPathBase.h"

class AStarPathMacro : public AStarPathBase {
 public:
  DESCRIBED(AStarPathMacro)
};

struct PathInfo {
  DESCRIBED(PathInfo)
};
