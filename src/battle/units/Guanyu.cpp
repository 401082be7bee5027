#include "battle/units/Guanyu.h"

DESCRIBE(Guanyu, Hero) {}

DESCRIBE(Liubei, Hero) {}
