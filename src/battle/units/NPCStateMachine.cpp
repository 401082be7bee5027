#include "battle/units/NPCStateMachine.h"

DESCRIBE(NPCStateMachine, QELStateMachine) {}

bool NPCStateMachine::Process(QELStateID /*state*/, QELMessage* /*message*/) { NOT_BUILT(); }

void NPCStateMachine::onWake() { NOT_BUILT(); }
