#pragma once

struct TargetPoint {
  DESCRIBED(TargetPoint)
};
