#include "base_ui/simulators/AGWallSimulator.h"

namespace ZVTools {

DESCRIBE(AGWallSimulator, ASimulator) {}

}  // namespace ZVTools
