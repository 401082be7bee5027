#include "base_ui/simulators/CalculateBuildingsUtility.h"

namespace ZVTools {

DESCRIBE(CalculateBuildingsUtility, Component) {}

DESCRIBE(OverlapBuildingUtility, Component) {}

}  // namespace ZVTools
