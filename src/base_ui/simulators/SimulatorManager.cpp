#include "base_ui/simulators/SimulatorManager.h"

namespace ZVTools {

DESCRIBE(SimulatorManager, Component) {}

}  // namespace ZVTools
