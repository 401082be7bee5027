// Numbers that agree on every machine. A battle replays the same everywhere only if each conversion
// and each curve function gives the same digits, so the game uses these and not the C library's.
#pragma once

#include <cstdint>

namespace num {

// Cuts toward zero. What does not fit is clamped, not a number gives 0; both leave a log line.
int toInt(double value);
std::int64_t toInt64(double value);
// To the nearest whole number, halves to the even one: 2.5 gives 2, 3.5 gives 4.
int round(double value);

// Angles in radians.
float sin(float angle);
float cos(float angle);
float atan2(float y, float x);
float acos(float value);
float pow(float base, float exponent);

inline constexpr float pi = 3.14159265f;
inline constexpr float toRadians = pi / 180.0f;
inline constexpr float toDegrees = 180.0f / pi;

template <class T>
constexpr T clamp(T value, T low, T high) {
  return value < low ? low : value > high ? high : value;
}
// t is held to 0..1.
inline float lerp(float from, float to, float t) {
  return from + (to - from) * clamp(t, 0.0f, 1.0f);
}

}  // namespace num
