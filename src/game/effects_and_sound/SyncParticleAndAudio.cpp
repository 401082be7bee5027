/*
 * Compares the state of the particles with that of the frame before and plays the sound when they
 * go from still to playing.
 */
#include "game/effects_and_sound/SyncParticleAndAudio.h"

#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "game/effects_and_sound/QuvMusicManager.h"

DESCRIBE(SyncParticleAndAudio, Component) { PARTS(m_AudioName); }

void SyncParticleAndAudio::onStart() {
  mPS = get<Particles>();
  // Particles already playing count as just begun.
  mIsPlayingLastFrame = mPlayAudio = mPS->playing();
}

void SyncParticleAndAudio::onFrame() {
  const bool plays = mPS->playing();
  if (plays && !mIsPlayingLastFrame) mPlayAudio = true;
  mIsPlayingLastFrame = plays;
  if (std::exchange(mPlayAudio, false)) QuvMusicManager::instance()->PlaySE(m_AudioName);
}
