// Plays a sound whenever its particles begin.
#pragma once

#include "engine/object/Component.h"

class Particles;

class SyncParticleAndAudio : public Component {
 public:
  std::string m_AudioName;

  void onStart() override;
  void onFrame() override;

 private:
  Ref<Particles> mPS;
  bool mIsPlayingLastFrame = false;
  bool mPlayAudio = false;  // still to be played
  DESCRIBED(SyncParticleAndAudio)
};
