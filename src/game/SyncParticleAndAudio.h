/*
 * Declares the SyncParticleAndAudio component with its DESCRIBED entry.
 */
#pragma once

#include "engine/object/Component.h"

class SyncParticleAndAudio : public Component {
 public:
  DESCRIBED(SyncParticleAndAudio)
};
