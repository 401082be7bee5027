#include "battle/units/Anthony.h"

DESCRIBE(Anthony, Hero) {}

DESCRIBE(Mercenary, Hero) {}
