#include "battle/units/HeroStateMachine.h"

DESCRIBE(HeroStateMachine, QELStateMachine) {}
