#include "battle/magic/Aurora.h"

DESCRIBE(Aurora, QELSkill) {}

DESCRIBE(AuroraBall, Component) {}

DESCRIBE(ShockwaveBall, Component) {}

DESCRIBE(Shockwave_01, QELSkill) {}
