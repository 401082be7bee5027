// Takes over what the player does in the window: mouse, keys, typed letters, focus, closing.
#pragma once

class WindowEvents {
 public:
  // Feeds the input with all that happened since the last call; each frame begins with it.
  static void read();
};
