#include "battle/units/NPCStateMachine.h"

DESCRIBE(NPCStateMachine, QELStateMachine) {}
