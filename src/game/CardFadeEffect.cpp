/*
 * Describes two card effects that take a target, a delta and a callback; the fade aims at a
 * number, the flight at a Vec3.
 */
#include "game/CardFadeEffect.h"

DESCRIBE(CardFadeEffect, Component) {}

void CardFadeEffect::Play(float /*to*/, float /*delta*/, const Callback& /*callback*/) {
  NOT_BUILT();
}

void CardFadeEffect::onLateFrame() { NOT_BUILT(); }

DESCRIBE(CardFlyEffect, Component) {}

void CardFlyEffect::Play(Vec3 /*to*/, float /*delta*/, const Callback& /*callback*/) {
  NOT_BUILT();
}

void CardFlyEffect::onLateFrame() { NOT_BUILT(); }
