#include "base_ui/simulators/BuildOverlapHelper.h"

namespace ZVTools {

DESCRIBE(BuildOverlapHelper) {}

}  // namespace ZVTools
