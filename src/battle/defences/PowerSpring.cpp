#include "battle/defences/PowerSpring.h"

DESCRIBE(PowerSpring, TrapBase) {}

DESCRIBE(PowerSpringTime, TrapTime) {}
