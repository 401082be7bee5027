// A cell beside a building from which units attack it.
#pragma once

#include "game/map/MapPos.h"

struct TargetPoint {
  MapPos pos;  // for units
  int weight = 0;
  int num = 0;  // of units there

  TargetPoint() = default;
  explicit TargetPoint(const MapPos& initPos) : pos(initPos) {}
  DESCRIBED(TargetPoint)
};
