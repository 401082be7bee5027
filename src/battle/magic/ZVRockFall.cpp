#include "battle/magic/ZVRockFall.h"

namespace QuvUI {

DESCRIBE(ZVRockFall, QELSkill) { PARTS(rockRange, pfbShoot); }

void ZVRockFall::Init(Hero* /*hero*/) { NOT_BUILT(); }

void ZVRockFall::TriggerCheck() { NOT_BUILT(); }

DESCRIBE(ZVFollowSupport, QELSkill) {}

}  // namespace QuvUI
