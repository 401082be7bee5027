#include "battle/units/ArmyStateMachine_BuildMode.h"

DESCRIBE(ArmyStateMachine_BuildMode, QELStateMachine) {}
