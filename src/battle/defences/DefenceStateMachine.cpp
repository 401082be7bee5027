#include "battle/defences/DefenceStateMachine.h"

DESCRIBE(DefenceStateMachine, QELStateMachine) {}
