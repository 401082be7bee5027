#include "battle/units/Centurion.h"

DESCRIBE(Centurion, Hero) {}

DESCRIBE(Zhangfei, Hero) {}
