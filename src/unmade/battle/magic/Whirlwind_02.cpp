/*
 * Registers the class with its base, LastingWhirlwind, which does the whirling.
 */
#include "unmade/battle/magic/Whirlwind_02.h"

DESCRIBE(Whirlwind_02, LastingWhirlwind) {}
