#include "battle/units/ArmyStateMachine_BattleMode.h"

DESCRIBE(ArmyStateMachine_BattleMode, QELStateMachine) {}
