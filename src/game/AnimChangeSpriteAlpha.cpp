/*
 * Describes a component with one part, ratio; both its steps are NOT_BUILT().
 */
#include "game/AnimChangeSpriteAlpha.h"

DESCRIBE(AnimChangeSpriteAlpha, Component) { PARTS(ratio); }

void AnimChangeSpriteAlpha::onWake() { NOT_BUILT(); }

void AnimChangeSpriteAlpha::onFrame() { NOT_BUILT(); }
