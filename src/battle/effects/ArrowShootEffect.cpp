#include "battle/effects/ArrowShootEffect.h"

DESCRIBE_ENUM(_ShootEffectType) { MEMBERS(); }

DESCRIBE(ArrowShootEffect, QELShootEffectBase) {}
