/*
 * Registers the state machine under QELStateMachine; both methods consist of NOT_BUILT() alone.
 */
#include "battle/magic/DefensePostStateMachine.h"

DESCRIBE(DefensePostStateMachine, QELStateMachine) {}

bool DefensePostStateMachine::Process(QELStateID /*state*/, QELMessage* /*message*/) {
  NOT_BUILT();
}

void DefensePostStateMachine::onWake() { NOT_BUILT(); }
