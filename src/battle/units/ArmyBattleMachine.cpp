#include "battle/units/ArmyBattleMachine.h"

#include "battle/units/Army.h"

namespace QuvData {

DESCRIBE(ArmyState, Gof::FSMState) {}

ArmyState::ArmyState(Army* data, Gof::ITransition* transition, QELStateID stateId)
    : mData(data), mStateId(stateId) {
  mTransition = transition;
}

void ArmyState::Reason() { NOT_BUILT(); }

DESCRIBE(ArmyIdleState, ArmyState) {}

void ArmyIdleState::OnStateEnter() { NOT_BUILT(); }

void ArmyIdleState::Reason() { NOT_BUILT(); }

DESCRIBE(ArmySeekState, ArmyState) {}

void ArmySeekState::OnStateEnter() { NOT_BUILT(); }

void ArmySeekState::OnStateUpdate() { NOT_BUILT(); }

void ArmySeekState::Reason() { NOT_BUILT(); }

DESCRIBE(ArmyMoveState, ArmyState) {}

void ArmyMoveState::OnStateEnter() { NOT_BUILT(); }

void ArmyMoveState::OnStateUpdate() { NOT_BUILT(); }

void ArmyMoveState::Reason() { NOT_BUILT(); }

DESCRIBE(ArmyAttackState, ArmyState) {}

void ArmyAttackState::OnStateEnter() { NOT_BUILT(); }

void ArmyAttackState::OnStateExit() { NOT_BUILT(); }

void ArmyAttackState::Reason() { NOT_BUILT(); }

DESCRIBE(ArmyDestroyState, ArmyState) {}

void ArmyDestroyState::OnStateEnter() { NOT_BUILT(); }

DESCRIBE(ArmyBattleMachine, Gof::FSMMachine) {}

std::shared_ptr<ArmyBattleMachine> ArmyBattleMachine::NewInstance(Army* /*army*/) { NOT_BUILT(); }

void ArmyBattleMachine::InitStates() { NOT_BUILT(); }

}  // namespace QuvData
