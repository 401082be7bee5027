/*
 * Holds an ordered attack back until the delay has passed, counting time in onStep. A new order
 * during the wait starts the count again.
 */
#include "game/animation/SpringAnim.h"

#include "engine/time/Clock.h"

DESCRIBE(SpringAnim, TowerAnim) { PARTS(AttackDelayTime); }

void SpringAnim::SetAttack() {
  mState = SpringSk::Normal;
  if (AttackDelayTime <= 0) return TowerAnim::SetAttack();
  mElapseTime = 0;
  mState = SpringSk::Waiting;
}

void SpringAnim::onStep() {
  // The tower's own step is left out while waiting. With a delay of 0.5 and steps of 0.2 seconds,
  // the attack starts on the third step, at 0.6.
  if (mState != SpringSk::Waiting) return TowerAnim::onStep();
  mElapseTime += Clock::stepTime();
  if (mElapseTime < AttackDelayTime) return;
  TowerAnim::SetAttack();
  mElapseTime = 0;
  mState = SpringSk::Normal;
}

DESCRIBE_ENUM(SpringAnim::SpringSk) { MEMBERS(None, Waiting, Normal); }
