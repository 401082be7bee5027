#include "battle/effects/ProjectileShootEffect.h"

DESCRIBE(ProjectileShootEffect, QELShootEffectBase) {}
