#pragma once

#include "engine/store/DataAsset.h"

namespace ZVTools {

struct SimulatorAssets : DataAsset {
  DESCRIBED(SimulatorAssets)
};

}  // namespace ZVTools
