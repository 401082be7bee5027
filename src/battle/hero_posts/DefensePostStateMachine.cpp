/*
 * Passes each state and message to processGuard together with the DefensePost, which onWake has to
 * fetch first.
 */
#include "battle/hero_posts/DefensePostStateMachine.h"

#include "battle/defences/GuardStates.h"
#include "battle/hero_posts/DefensePost.h"
#include "engine/object/Node.h"

DESCRIBE(DefensePostStateMachine, QELStateMachine) {}

void DefensePostStateMachine::onWake() { mDefPost = get<DefensePost>(); }

bool DefensePostStateMachine::Process(QELStateID state, QELMessage* message) {
  return processGuard(*mDefPost, state, message);
}
