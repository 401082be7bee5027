#include "base/EmpireCastleStateMachine.h"

DESCRIBE(EmpireCastleStateMachine, QELStateMachine) {}
