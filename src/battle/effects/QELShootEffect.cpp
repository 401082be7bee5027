#include "battle/effects/QELShootEffect.h"

DESCRIBE(QELShootEffect, QELShootEffectBase) {}
