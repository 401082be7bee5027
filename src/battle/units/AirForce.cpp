#include "battle/units/AirForce.h"

DESCRIBE(AirForce, Army) {}

DESCRIBE(Dragon, AirForce) {}

DESCRIBE(Griffin, AirForce) {}
