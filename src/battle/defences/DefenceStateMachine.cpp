#include "battle/defences/DefenceStateMachine.h"

DESCRIBE(DefenceStateMachine, QELStateMachine) {}

bool DefenceStateMachine::Process(QELStateID /*state*/, QELMessage* /*message*/) { NOT_BUILT(); }

void DefenceStateMachine::onWake() { NOT_BUILT(); }
