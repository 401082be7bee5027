#include "battle/magic/RallyPoint.h"

DESCRIBE(RallyPoint, QELBuilding) {}
