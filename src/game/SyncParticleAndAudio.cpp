/*
 * Describes SyncParticleAndAudio as a Component with the single part m_AudioName.
 */
#include "game/SyncParticleAndAudio.h"

DESCRIBE(SyncParticleAndAudio, Component) { PARTS(m_AudioName); }

void SyncParticleAndAudio::onStart() { NOT_BUILT(); }

void SyncParticleAndAudio::onFrame() { NOT_BUILT(); }
