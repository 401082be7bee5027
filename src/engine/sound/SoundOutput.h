// The loudspeakers. Until the host opens them, and where there are none, everything plays in
// silence: lengths and ends are the same.
#pragma once

#include "engine/sound/SoundClip.h"

class SoundOutput {
 public:
  // Before the first sound is loaded; false, and a log line, when there is no device.
  static bool open();
  static bool audible();
};
