#include "base_ui/simulators/BaleFireSimulator.h"

namespace ZVTools {

DESCRIBE(BaleFireSimulator, ASimulator) {}

DESCRIBE(BaleFireSimulator_BaleFireOfWallConf) {}

}  // namespace ZVTools
