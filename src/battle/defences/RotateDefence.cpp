#include "battle/defences/RotateDefence.h"

DESCRIBE(RotateDefence, Defence) {}

DESCRIBE(BallistaTower, RotateDefence) {}

DESCRIBE(VulcanStatue, RotateDefence) {}
