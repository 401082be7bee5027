#include "game/BaseParticleControl.h"

DESCRIBE(BaseParticleControl, Component) {}

DESCRIBE(BaseParticleScript, Component) {}
