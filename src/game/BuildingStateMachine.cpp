#include "game/BuildingStateMachine.h"

DESCRIBE(BuildingStateMachine, QELStateMachine) {}

DESCRIBE(ResourceStateMachine, QELStateMachine) {}
