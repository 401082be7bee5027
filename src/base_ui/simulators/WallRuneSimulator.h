#pragma once

#include "base_ui/simulators/ASimulator.h"

namespace ZVTools {

struct WallRuneSimulator_AnimRuneConf;

struct WallRuneSimulator : ASimulator {
  using AnimRuneConf = WallRuneSimulator_AnimRuneConf;
  DESCRIBED(WallRuneSimulator)
};

struct WallRuneSimulator_AnimRuneConf {
  DESCRIBED(WallRuneSimulator_AnimRuneConf)
};

}  // namespace ZVTools
