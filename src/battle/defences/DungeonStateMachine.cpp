#include "battle/defences/DungeonStateMachine.h"

DESCRIBE(DungeonStateMachine, QELStateMachine) {}

bool DungeonStateMachine::Process(QELStateID /*state*/, QELMessage* /*message*/) { NOT_BUILT(); }

void DungeonStateMachine::onWake() { NOT_BUILT(); }
