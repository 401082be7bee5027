#include "battle/effects/FallBombShootEffect.h"

DESCRIBE(FallBombShootEffect, QELShootEffectBase) {}

DESCRIBE(FallObjectEffect, Component) {}
