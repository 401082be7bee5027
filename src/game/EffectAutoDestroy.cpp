#include "game/EffectAutoDestroy.h"

DESCRIBE(CFX_AutoDestruct, Component) {}

DESCRIBE(EffectAnimDestory, Component) {}

DESCRIBE(EffectAutoDestroy, Component) {}

DESCRIBE(EffectAutoReset, Component) {}
