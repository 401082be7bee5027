// A sound in memory, ready to be played by any number of sources.
#pragma once

#include "engine/object/Asset.h"

struct Mix_Chunk;

class SoundClip : public Asset {
 public:
  float length = 0;  // seconds

  // From the bytes of a WAV, OGG, FLAC or MP3 file; none, and a log line, when they are broken.
  static Ref<SoundClip> decode(std::string name, std::string_view bytes);
  static Ref<SoundClip> load(const std::string& file);

  ~SoundClip() override;

 private:
  friend class SoundOutput;
  Mix_Chunk* samples_ = nullptr;
  DESCRIBED(SoundClip)
};
