#include "base_ui/simulators/FixedBuildingHelper.h"

namespace ZVTools {

DESCRIBE(FixedBuildingHelper, Component) {}

}  // namespace ZVTools
