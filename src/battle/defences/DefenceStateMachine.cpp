/*
 * Passes a replay's change of target to the Defence found on waking and reports it handled;
 * processGuard decides on all other states.
 */
#include "battle/defences/DefenceStateMachine.h"

#include "battle/defences/Defence.h"
#include "battle/defences/GuardStates.h"
#include "engine/object/Node.h"

DESCRIBE(DefenceStateMachine, QELStateMachine) {}

void DefenceStateMachine::onWake() { mDefence = get<Defence>(); }

bool DefenceStateMachine::Process(QELStateID state, QELMessage* message) {
  if (state != STATE_ReplayChangedTarget) return processGuard(*mDefence, state, message);
  mDefence->StateReplayTarget(message);
  return true;
}
