// One frame from input to drawing, in the order that all game code relies on. A window calls it in
// real time; tests and headless runs call it with any time they like.
#pragma once

class FrameLoop {
 public:
  static void frame(double realSeconds);
  // Frames of 1/30 s until the time has gone by.
  static void run(double seconds);
  // Until the condition holds; false when that takes longer than the given time.
  static bool runUntil(const std::function<bool()>& condition, double longest = 60);
};
