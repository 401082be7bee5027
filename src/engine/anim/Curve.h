// A value that changes over time: keys joined by smooth pieces. Screens read curves of their own,
// and clips drive everything with them.
#pragma once

#include "engine/reflect/Type.h"

struct CurveKey {
  float time = 0, value = 0;
  float inTangent = 0, outTangent = 0;  // slope before and behind the key, in value per second
  DESCRIBED(CurveKey)
};

struct Curve {
  std::vector<CurveKey> keys;  // in order of time

  static Curve flat(float value = 0);  // from time 0 to 1
  static Curve line(float fromTime = 0, float fromValue = 0, float toTime = 1, float toValue = 1);

  // Before the first and behind the last key their values hold; without keys it is 0.
  float at(float time) const;
  float end() const;  // time of the last key
  DESCRIBED(Curve)
};
