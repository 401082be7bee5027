/*
 * Describes a QELStateMachine whose Process takes a state and a message and answers with a bool.
 */
#include "base/EmpireCastleStateMachine.h"

DESCRIBE(EmpireCastleStateMachine, QELStateMachine) {}

void EmpireCastleStateMachine::onWake() { NOT_BUILT(); }

bool EmpireCastleStateMachine::Process(QELStateID /*state*/, QELMessage* /*message*/) {
  NOT_BUILT();
}
