#include "battle/defences/TrapTime.h"

DESCRIBE(TrapTime, TrapBase) {}

DESCRIBE(BombTime, TrapTime) {}

DESCRIBE(TrapperTime, TrapTime) {}
