/*
 * Describes a component by the four parts it lists.
 */
#include "base_ui/simulators/BaleFireHelper.h"

namespace ZVTools {

DESCRIBE(BaleFireHelper, Component) { PARTS(bSetOrgPos, bSetOffset, bReset, wallLv); }

void BaleFireHelper::onFrame() { NOT_BUILT(); }

}  // namespace ZVTools
