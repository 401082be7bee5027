#include "battle/magic/RallyPointStateMachine.h"

DESCRIBE(RallyPointStateMachine, QELStateMachine) {}
