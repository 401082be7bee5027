#include "battle/magic/DefensePostStateMachine.h"

DESCRIBE(DefensePostStateMachine, QELStateMachine) {}
