/*
 * Counts real time in whole milliseconds and lets springs and glides advance by the millisecond,
 * so that the length of the frames hardly matters.
 */
#include "engine/widgets/Spring.h"

#include "engine/time/Clock.h"

void RealTimer::restart() { last_ = Clock::realNow(); }

int RealTimer::milliseconds() {
  const double now = Clock::realNow();
  if (now - last_ >= 1) {
    last_ = now;
    return 1000;
  }
  // A little slack, lest 0.1 s count as 99 ms.
  const int whole = static_cast<int>((now - last_) * 1000 + 1e-6);
  // Of 16.7 ms, 16 are taken and 0.7 stay for the next call.
  last_ += whole / 1000.0;
  return whole;
}

float spring::share(float strength, int milliseconds) {
  return 1 - num::pow(1 - strength / 1000, static_cast<float>(milliseconds));
}

Vec3 spring::glide(Vec3& speed, float strength, int milliseconds) {
  Vec3 way;
  for (int i = 0; i < milliseconds; ++i) {
    way += speed * 0.06f;
    speed *= 1 - strength / 1000;
  }
  return way;
}
