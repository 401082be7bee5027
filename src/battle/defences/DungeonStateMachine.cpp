#include "battle/defences/DungeonStateMachine.h"

DESCRIBE(DungeonStateMachine, QELStateMachine) {}
