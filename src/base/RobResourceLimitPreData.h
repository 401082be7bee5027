/*
 * Declares a DataAsset record and, nested in it, the smaller record for world battles.
 */
#pragma once

#include "engine/store/DataAsset.h"

struct RobResourceLimitPreData : DataAsset {
  /* It has no base of its own: unlike the outer type, this is not a DataAsset. */
  struct WorldBattleLimitPreData {
    DESCRIBED(WorldBattleLimitPreData)
  };
  DESCRIBED(RobResourceLimitPreData)
};
