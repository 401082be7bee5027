#pragma once

#include "base_ui/simulators/ASimulator.h"

namespace ZVTools {

struct BaleFireSimulator_BaleFireOfWallConf;

struct BaleFireSimulator : ASimulator {
  using BaleFireOfWallConf = BaleFireSimulator_BaleFireOfWallConf;
  DESCRIBED(BaleFireSimulator)
};

struct BaleFireSimulator_BaleFireOfWallConf {
  DESCRIBED(BaleFireSimulator_BaleFireOfWallConf)
};

}  // namespace ZVTools
