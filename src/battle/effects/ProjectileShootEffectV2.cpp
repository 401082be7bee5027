#include "battle/effects/ProjectileShootEffectV2.h"

DESCRIBE(ProjectileShootEffectV2, QELShootEffectBase) {}

DESCRIBE(ProjectileShootEffectV3, QELShootEffectBase) {}

DESCRIBE(ProjectileShootEffectV4, QELShootEffectBase) {}

DESCRIBE(QELShootEffect2D, QELShootEffectBase) {}
