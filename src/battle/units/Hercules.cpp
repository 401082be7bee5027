#include "battle/units/Hercules.h"

DESCRIBE(Hercules, Hero) {}

DESCRIBE_ENUM(Hercules::AtkMode) { MEMBERS(); }
