/*
 * Counts down from onEnable and then hands its node back to the object pool.
 */
#include "battle/effects/BriefEffect.h"

#include "engine/object/ObjectPool.h"
#include "engine/time/Routine.h"

DESCRIBE(BriefEffect, Component) { PARTS(time); }

void BriefEffect::onEnable() { run(GiveBack()); }

Routine BriefEffect::GiveBack() {
  co_await seconds(time);
  ObjectPool::giveBack(&node());
}
