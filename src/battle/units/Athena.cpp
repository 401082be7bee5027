#include "battle/units/Athena.h"

DESCRIBE(Athena, Hero) {}

DESCRIBE(Cleopatra, Hero) {}

DESCRIBE(Crassus, Hero) {}

DESCRIBE(Crixus, Hero) {}

DESCRIBE(Xiaoqiao, Hero) {}
