/*
 * Hands each message, with the current state, to processGuard() and returns its answer. onWake()
 * has to find the RallyPoint first, since Process() uses it without a test.
 */
#include "battle/hero_posts/RallyPointStateMachine.h"

#include "battle/defences/GuardStates.h"
#include "battle/hero_posts/RallyPoint.h"
#include "engine/object/Node.h"

DESCRIBE(RallyPointStateMachine, QELStateMachine) {}

void RallyPointStateMachine::onWake() { mRallyPoint = get<RallyPoint>(); }

bool RallyPointStateMachine::Process(QELStateID state, QELMessage* message) {
  return processGuard(*mRallyPoint, state, message);
}
