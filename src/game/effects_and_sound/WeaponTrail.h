// Nothing makes one here.
// The streak that a swung weapon leaves in the air behind it. It stands on the node of the blade.
#pragma once

#include "engine/draw/Drawable.h"

class WeaponTrail : public Drawable {
 public:
  float bladeLength = 1;  // along the node's upwards axis
  Color color{1, 1, 1, 0.6f};

  void clear();
  // How many seconds of the swing are seen, and what that changes to, how fast.
  void timing(float length, float nextLength, float changeSpeed);
  void advance(double time, float elapsed);  // the weapon has moved
  void draw(Canvas& canvas, const Camera& camera) override;

 private:
  struct Place {
    double time;
    Vec3 hilt, tip;
  };
  std::vector<Place> swing_;  // the oldest first
  float length_ = 0, nextLength_ = 0, changeSpeed_ = 0;
  DESCRIBED(WeaponTrail)
};
