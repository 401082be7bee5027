// Every clock of the game, driven by the host: the window's loop, a headless run or a test. Nothing
// reads the system's clock behind their back.
#pragma once

#include <cstdint>

class Clock {
 public:
  // Game time: scaled, in seconds. Inside a fixed step it is that step's time.
  static double now();
  static float frameTime();
  static float smoothFrameTime();  // for panel animation and turning
  static float stepTime();         // length of a fixed step, 0.02 unless set
  static void stepTime(float seconds);
  // 0 stops steps and waits; frames and input go on.
  static float scale();
  static void scale(float scale);

  // How many frames and fixed steps have begun.
  static std::int64_t frame();
  static std::int64_t step();

  // Real time since the start: never scaled nor paused, and counts the time that the device sleeps.
  static double realNow();
  static float realFrameTime();

  // Wall clock, in UTC.
  static std::int64_t unixSeconds();
  static std::int64_t ticks();  // units of 100 ns since year 1
  static int zoneOffset();      // seconds that local time is ahead of UTC
  static std::string localDate(std::int64_t unixSeconds,
                               std::string_view pattern = "yyyy-MM-dd HH:mm");
  static constexpr std::string_view shortDate = "yyyy-MM-dd", shortTime = "HH:mm";
  static void setWall(double unixTime, int zoneOffset);

  // The frame loop moves the clocks on; a long frame counts as 0.33 s of game time.
  static void beginFrame(double realSeconds);
  static bool beginStep();  // false when no further step is due in this frame
  static void endSteps();
};
