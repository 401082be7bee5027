#include "battle/units/HeroStateMachine.h"

DESCRIBE(HeroStateMachine, QELStateMachine) {}

bool HeroStateMachine::Process(QELStateID /*state*/, QELMessage* /*message*/) { NOT_BUILT(); }

void HeroStateMachine::onWake() { NOT_BUILT(); }
