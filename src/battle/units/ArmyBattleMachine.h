#pragma once

#include "core/FSMMachine.h"

namespace QuvData {

struct ArmyState : Gof::FSMState {
  DESCRIBED(ArmyState)
};

struct ArmyAttackState : ArmyState {
  DESCRIBED(ArmyAttackState)
};

struct ArmyBattleMachine : Gof::FSMMachine {
  DESCRIBED(ArmyBattleMachine)
};

struct ArmyDestroyState : ArmyState {
  DESCRIBED(ArmyDestroyState)
};

struct ArmyIdleState : ArmyState {
  DESCRIBED(ArmyIdleState)
};

struct ArmyMoveState : ArmyState {
  DESCRIBED(ArmyMoveState)
};

struct ArmySeekState : ArmyState {
  DESCRIBED(ArmySeekState)
};

}  // namespace QuvData
