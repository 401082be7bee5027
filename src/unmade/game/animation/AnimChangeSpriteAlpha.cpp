/*
 * Passes ratio to the image, but only in frames where it differs from the frame before.
 */
#include "unmade/game/animation/AnimChangeSpriteAlpha.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"

DESCRIBE(AnimChangeSpriteAlpha, Component) { PARTS(ratio); }

void AnimChangeSpriteAlpha::onWake() {
  mSprite = get<Image>();
  // The first value counts as shown already, so the image keeps its own alpha until ratio moves.
  mLastRatio = ratio;
}

void AnimChangeSpriteAlpha::onFrame() {
  if (std::exchange(mLastRatio, ratio) != ratio) mSprite->alpha(ratio);
}
