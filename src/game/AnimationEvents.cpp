/*
 * Describes AnimationEvents, a Component with three parts and four handlers listed by name.
 */
#include "game/AnimationEvents.h"

DESCRIBE(AnimationEvents, Component) {
  PARTS(weapon, cfxArtifact, chargeEffect);
  HANDLERS(Hide, Show, ShowWeapon, Charge);
}

void AnimationEvents::Hide() { NOT_BUILT(); }

void AnimationEvents::Show() { NOT_BUILT(); }

void AnimationEvents::Charge() { NOT_BUILT(); }
