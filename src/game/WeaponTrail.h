// The streak that a swung weapon leaves in the air behind it.
#pragma once

#include "engine/draw/Drawable.h"

class WeaponTrail : public Drawable {
 public:
  void clear();
  // How many seconds of the swing are seen, and what that changes to, how fast.
  void timing(float length, float nextLength, float changeSpeed);
  void advance(float time, float elapsed);  // the weapon has moved
  void draw(Canvas& canvas, const Camera& camera) override;
  DESCRIBED(WeaponTrail)
};
