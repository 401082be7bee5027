#include "battle/units/ArmyStateMachine_BuildMode.h"

DESCRIBE(ArmyStateMachine_BuildMode, QELStateMachine) {}

bool ArmyStateMachine_BuildMode::Process(QELStateID /*state*/, QELMessage* /*message*/) {
  NOT_BUILT();
}

void ArmyStateMachine_BuildMode::onWake() { NOT_BUILT(); }
