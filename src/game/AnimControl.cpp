#include "game/AnimControl.h"

DESCRIBE_ENUM(AnimationControlType) { MEMBERS(); }

DESCRIBE_ENUM(AnimationType) {
  MEMBERS(Idle, Walk, Attack, StandBy, Dead, SAttack, Fall, ClimbUp, SecKill);
}

DESCRIBE(AnimControl, Component) {}

DESCRIBE(AnimControl::AngleCachedRef) {}

DESCRIBE(AnimControl::AngleRef) {}

DESCRIBE(AnimDirect) {}

DESCRIBE(AnimDirect16) {}

DESCRIBE(AnimationStat) {}

DESCRIBE(AttackActionDelegate) {}

DESCRIBE(AttackCompleteDelegate) {}

DESCRIBE(S_AttackActionDelegate) {}

DESCRIBE(S_AttackAllCompleteDelegate) {}
