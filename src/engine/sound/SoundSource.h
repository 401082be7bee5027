// What a sound comes from. It plays one clip, and any number of single sounds beside it.
#pragma once

#include "engine/object/Component.h"
#include "engine/sound/SoundOutput.h"

class SoundSource : public Component {
 public:
  Ref<SoundClip> clip;
  bool loop = false;

  float volume() const { return volume_; }
  void volume(float volume);  // 0 to 1, also of what is playing

  void play();                                 // from the start; without a clip nothing
  void stop();                                 // its clip and its single sounds
  bool playing() const;                        // its clip; single sounds do not count
  void playOnce(const Ref<SoundClip>& sound);  // cuts nothing off

  // Of all sounds that are effects, not music; those who play them ask. 0.001 and below is silence.
  static float effectVolume();
  static void effectVolume(float volume);

  void onDisable() override;

 private:
  float volume_ = 1;
  double ends_ = 0;  // in real time; without end for a loop
  SoundOutput::Voice voice_;
  std::vector<SoundOutput::Voice> single_;
  DESCRIBED(SoundSource)
};
