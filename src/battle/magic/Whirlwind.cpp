#include "battle/magic/Whirlwind.h"

DESCRIBE(Whirlwind, QELSkill) {}

DESCRIBE(Whirlwind_01, QELSkill) {}

DESCRIBE(Whirlwind_02, QELSkill) {}
