#include "battle/effects/BeamShootEffect.h"

DESCRIBE(BeamShootEffect, QELShootEffectBase) {}
