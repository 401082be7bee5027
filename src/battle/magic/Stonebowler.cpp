#include "battle/magic/Stonebowler.h"

DESCRIBE(Stonebowler, QELSkill) {}

DESCRIBE(StonebowlerShoot, QELShootEffectBase) {}
