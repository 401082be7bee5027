/*
 * Describes a state machine whose two methods consist of NOT_BUILT() alone.
 */
#include "battle/magic/RallyPointStateMachine.h"

DESCRIBE(RallyPointStateMachine, QELStateMachine) {}

bool RallyPointStateMachine::Process(QELStateID /*state*/, QELMessage* /*message*/) { NOT_BUILT(); }

void RallyPointStateMachine::onWake() { NOT_BUILT(); }
