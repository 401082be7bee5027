// Chance for everything that no replay has to repeat. Battles draw from generators of their own.
#pragma once

#include <cstdint>

struct Random {
  static void seed(std::uint64_t seed);

  static int below(int first, int end);     // first <= n < end
  static int between(int first, int last);  // first <= n <= last
  static float part();                      // 0 <= x < 1
  static float share();                     // 0 <= x <= 1
  static float between(float low, float high);
};
