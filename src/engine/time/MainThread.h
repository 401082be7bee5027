// Where worker threads hand over what they have finished. The main thread fetches it once per
// frame, never inside another callback.
#pragma once

class MainThread {
 public:
  // From any thread.
  static void post(std::function<void()> work);
  static void deliver();
};
