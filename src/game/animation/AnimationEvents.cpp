/*
 * Switches a weapon and its glow on and off together and starts a charge effect, passing over
 * whichever of these parts a model lacks.
 */
#include "game/animation/AnimationEvents.h"

#include "engine/anim/Particles.h"
#include "engine/object/Node.h"

DESCRIBE(AnimationEvents, Component) {
  PARTS(weapon, cfxArtifact, chargeEffect);
  HANDLERS(Hide, Show, ShowWeapon, Charge);
}

static void showBoth(const Ref<Node>& weapon, const Ref<Node>& glow, bool on) {
  if (weapon) weapon->active(on);
  if (glow) glow->active(on);
}

void AnimationEvents::Hide() { showBoth(weapon, cfxArtifact, false); }

void AnimationEvents::Show() { showBoth(weapon, cfxArtifact, true); }

void AnimationEvents::Charge() {
  if (chargeEffect) chargeEffect->play();
}
