#pragma once

#include "base_ui/simulators/ASimulator.h"

namespace ZVTools {

struct AGWallSimulator : ASimulator {
  DESCRIBED(AGWallSimulator)
};

}  // namespace ZVTools
