/*
 * Ends or restarts effects in four ways. Two components run a routine from onEnable, one looking
 * at its sprite twice a second and one simply waiting; EffectAutoDestroy adds up frame time and
 * works in two phases; EffectAutoReset clears and replays its particles.
 */
#include "unmade/game/effects_and_sound/EffectAutoDestroy.h"

#include "engine/anim/Particles.h"
#include "engine/anim/SpriteAnimator.h"
#include "engine/object/Node.h"
#include "engine/object/ObjectPool.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"

DESCRIBE(EffectAnimDestory, Component) { PARTS(OnlyDeactivate); }

void EffectAnimDestory::onWake() { anim = get<SpriteAnimator>(); }

void EffectAnimDestory::onEnable() { run(CheckIfAlive()); }

Routine EffectAnimDestory::CheckIfAlive() {
  // Waits before the first look, so a sprite that starts just after enabling is not taken for
  // finished.
  do {
    co_await seconds(0.5f);
  } while (anim->playing());
  if (OnlyDeactivate) {
    ObjectPool::giveBack(&node());
  } else {
    node().destroy();
  }
}

DESCRIBE(EffectAutoDestroy, Component) { PARTS(stopTime, destoryAddTime); }

void EffectAutoDestroy::onStart() {
  time = 0;
  isStopEmit = false;
}

void EffectAutoDestroy::onFrame() {
  time += Clock::frameTime();
  // With the defaults the particles are stopped after 5 seconds and the node is destroyed after 15
  // (5 + 10). Both never happen in the same frame.
  if (!isStopEmit && time > stopTime) {
    for (Particles* particles : node().allBelow<Particles>()) particles->stop(false);
    isStopEmit = true;
  } else if (time > stopTime + destoryAddTime) {
    node().destroy();
  }
}

DESCRIBE(EffectAutoReset, Component) {}

void EffectAutoReset::onEnable() {
  auto* particles = get<Particles>();
  particles->clear();
  particles->play();
}

void EffectAutoReset::onDisable() { Ref(get<Particles>())->stop(); }

DESCRIBE(CFX_AutoDestruct, Component) { PARTS(DestoryTime); }

void CFX_AutoDestruct::onEnable() { run(CheckIfAlive()); }

Routine CFX_AutoDestruct::CheckIfAlive() {
  co_await seconds(static_cast<float>(DestoryTime));
  node().destroy();
}
