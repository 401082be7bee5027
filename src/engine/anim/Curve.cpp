/*
 * Builds simple curves and reads a curve at a time, by a cubic piece between the two keys around
 * it.
 */
#include "engine/anim/Curve.h"

DESCRIBE(CurveKey) { FIELDS(time, value, inTangent, outTangent); }
DESCRIBE(Curve) { FIELDS(keys); }

Curve Curve::flat(float value) { return {{{0, value, 0, 0}, {1, value, 0, 0}}}; }

Curve Curve::line(float fromTime, float fromValue, float toTime, float toValue) {
  // The two times must differ, or this divides by zero.
  const float slope = (toValue - fromValue) / (toTime - fromTime);
  return {{{fromTime, fromValue, slope, slope}, {toTime, toValue, slope, slope}}};
}

float Curve::at(float time) const {
  if (keys.empty()) return 0;
  // Strictly later, so the width below is above 0 even when two keys share a time.
  const auto next =
      std::ranges::find_if(keys, [time](const CurveKey& key) { return key.time > time; });
  if (next == keys.begin()) return keys.front().value;
  if (next == keys.end()) return keys.back().value;
  const CurveKey &from = next[-1], &to = *next;
  const float width = to.time - from.time, t = (time - from.time) / width, rest = 1 - t;
  // On a line from 0 to 1 with slope 1, t = 0.25 gives 0.15625 + 0.09375 = 0.25.
  return from.value + (to.value - from.value) * t * t * (3 - 2 * t) +
         width * t * rest * (rest * from.outTangent - t * to.inTangent);
}

float Curve::end() const { return keys.empty() ? 0 : keys.back().time; }
