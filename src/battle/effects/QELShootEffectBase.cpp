#include "battle/effects/QELShootEffectBase.h"

DESCRIBE(QELShootEffectBase, Component) {}
