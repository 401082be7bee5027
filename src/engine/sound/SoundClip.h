// A sound that is ready to be played: a short one by any number of sources at once, a long one,
// such as music, by one source at a time, because it is decoded while it is heard.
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
  Mix_Chunk* samples_ = nullptr;  // of a short one
  void* stream_ = nullptr;        // Mix_Music of a long one, from these bytes
  std::string bytes_;
  DESCRIBED(SoundClip)
};
