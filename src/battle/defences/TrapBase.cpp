#include "battle/defences/TrapBase.h"

DESCRIBE(TrapBase, Defence) {}

DESCRIBE(Bomb, TrapBase) {}

DESCRIBE(Trapper, TrapBase) {}
