#include "battle/magic/ZVRockFall.h"

namespace QuvUI {

DESCRIBE(ZVFollowSupport, QELSkill) {}

DESCRIBE(ZVRockFall, QELSkill) {}

}  // namespace QuvUI
