#include "base_ui/simulators/SimulatorAssets.h"

namespace ZVTools {

DESCRIBE(SimulatorAssets, DataAsset) {}

}  // namespace ZVTools
