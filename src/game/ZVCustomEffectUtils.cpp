#include "game/ZVCustomEffectUtils.h"

DESCRIBE(ParticleAutoDestruct, Component) {}

namespace QuvUI {

DESCRIBE(ZVCustomEffectUtils) {}

}  // namespace QuvUI
