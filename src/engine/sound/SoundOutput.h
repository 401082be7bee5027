// The loudspeakers. Until the host opens them, and where there are none, everything plays in
// silence: lengths and ends are the same.
#pragma once

#include "engine/sound/SoundClip.h"

class SoundOutput {
 public:
  static bool open();  // false, and a log line, when there is no device
  // Everything stands still, also music that begins meanwhile. Other sounds are left out then.
  static void pause(bool paused);

  // One sound that is being heard. Its channel may have gone on to another one since; then nothing
  // reaches it any more.
  struct Voice {
    int channel = -1, number = 0;
  };
  static Voice play(const SoundClip& clip, bool loop, float volume);
  static bool playing(Voice voice);
  static void volume(Voice voice, float volume);
  static void stop(Voice voice);
};
