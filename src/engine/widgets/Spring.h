// Real time and springs, as scrolled content feels them: a game that runs faster or pauses does not
// change how a list glides.
#pragma once

// Whole milliseconds of real time between two frames of one component.
class RealTimer {
 public:
  void restart();
  // Since the last call, at most 1000; what is left below a millisecond counts next time.
  int milliseconds();

 private:
  double last_ = 0;
};

namespace spring {

// The share of the remaining way that a spring pulls in this time.
float share(float strength, int milliseconds);
// How far something glides in this time; its speed is slowed down.
Vec3 glide(Vec3& speed, float strength, int milliseconds);

}  // namespace spring
