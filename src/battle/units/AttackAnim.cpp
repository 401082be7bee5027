/*
 * Enlarges a drawn attacker by a fifth at a hit and restores the size noted in onWake a tenth of a
 * second later.
 */
#include "battle/units/AttackAnim.h"

#include "engine/anim/SpriteAnimator.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"

DESCRIBE(AttackAnim, Component) {}

void AttackAnim::onWake() {
  sprite = get<SpriteAnimator>();
  baseScale = node().localScale();
}

void AttackAnim::Attack() {
  // Reckoned from baseScale, so quick hits do not add up: twice gives 1.2, not 1.44.
  node().localScale(baseScale * 1.2f);
  run(Shrink());
}

Routine AttackAnim::Shrink() {
  co_await seconds(0.1f);
  node().localScale(baseScale);
}
