#include "game/ZVMeshHelper.h"

DESCRIBE(UnitPlane, Component) {}

namespace ZVTools {

DESCRIBE(RotateHelper, Component) {}

DESCRIBE(ZVMeshHelper) {}

}  // namespace ZVTools
