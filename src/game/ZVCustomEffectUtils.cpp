/*
 * Describes the ParticleAutoDestruct component with its two parts, and the ZVCustomEffectUtils
 * helpers in QuvUI.
 */
#include "game/ZVCustomEffectUtils.h"

#include "engine/time/Routine.h"

DESCRIBE(ParticleAutoDestruct, Component) { PARTS(OnlyDeactivate, time); }

void ParticleAutoDestruct::onEnable() { NOT_BUILT(); }

Routine ParticleAutoDestruct::CheckIfAlive() { NOT_BUILT(); }

namespace QuvUI {

DESCRIBE(ZVCustomEffectUtils) {}

Ref<Node> ZVCustomEffectUtils::PlayCommonEffect(Node* /*root*/, const std::string& /*bundleName*/,
                                                const std::string& /*effectName*/) {
  NOT_BUILT();
}

// A const reference can bind to a temporary, so onDone has to be copied to last until the delay
// has passed.
void ZVCustomEffectUtils::LaterCloseEffect(Node* /*effect*/, float /*delay*/,
                                           const Action& /*onDone*/) {
  NOT_BUILT();
}

}  // namespace QuvUI
