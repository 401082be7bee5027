/*
 * Waits in steps of time seconds from onEnable on and gives the node back to the pool at the first
 * step without living particles.
 */
#include "unmade/game/effects_and_sound/ParticleAutoDestruct.h"

#include "engine/anim/Particles.h"
#include "engine/object/ObjectPool.h"
#include "engine/time/Routine.h"

DESCRIBE(ParticleAutoDestruct, Component) { PARTS(OnlyDeactivate, time); }

void ParticleAutoDestruct::onEnable() { run(CheckIfAlive()); }

Routine ParticleAutoDestruct::CheckIfAlive() {
  // Held as a Ref and tested after each wait, since the particles may be gone by then; that ends
  // the loop too.
  const Ref<Particles> particles = get<Particles>();
  // With time at 1, particles that live for 2.5 seconds are returned after 3.
  do {
    co_await seconds(time);
  } while (particles && particles->alive());
  ObjectPool::giveBack(&node());
}
