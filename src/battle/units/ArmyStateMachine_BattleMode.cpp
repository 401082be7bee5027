#include "battle/units/ArmyStateMachine_BattleMode.h"

DESCRIBE(ArmyStateMachine_BattleMode, QELStateMachine) {}

bool ArmyStateMachine_BattleMode::Process(QELStateID /*state*/, QELMessage* /*message*/) {
  NOT_BUILT();
}

void ArmyStateMachine_BattleMode::onWake() { NOT_BUILT(); }
