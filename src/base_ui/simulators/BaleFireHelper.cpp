#include "base_ui/simulators/BaleFireHelper.h"

namespace ZVTools {

DESCRIBE(BaleFireHelper, Component) {}

}  // namespace ZVTools
