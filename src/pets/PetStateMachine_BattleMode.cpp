#include "pets/PetStateMachine_BattleMode.h"

DESCRIBE(PetStateMachine_BattleMode, QELStateMachine) {}

DESCRIBE(PetStateMachine_BuildMode, QELStateMachine) {}

DESCRIBE(PetStateMachine_FollowMode, QELStateMachine) {}
