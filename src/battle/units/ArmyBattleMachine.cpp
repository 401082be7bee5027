#include "battle/units/ArmyBattleMachine.h"

namespace QuvData {

DESCRIBE(ArmyState, Gof::FSMState) {}

DESCRIBE(ArmyAttackState, ArmyState) {}

DESCRIBE(ArmyBattleMachine, Gof::FSMMachine) {}

DESCRIBE(ArmyDestroyState, ArmyState) {}

DESCRIBE(ArmyIdleState, ArmyState) {}

DESCRIBE(ArmyMoveState, ArmyState) {}

DESCRIBE(ArmySeekState, ArmyState) {}

}  // namespace QuvData
