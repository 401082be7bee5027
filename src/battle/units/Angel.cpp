#include "battle/units/Angel.h"

DESCRIBE(Angel, Army) {}
