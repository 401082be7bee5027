#include "battle/units/Army.h"

DESCRIBE_ENUM(Army_SEType) { MEMBERS(None, Put, Attack, Hit, Dead); }

DESCRIBE(Army, QELAvatar) {}
