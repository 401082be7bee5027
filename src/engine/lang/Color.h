// A colour with alpha, each part from 0 to 1.
#pragma once

#include <string>
#include <string_view>

#include "engine/reflect/Described.h"

struct Color {
  float r = 1, g = 1, b = 1, a = 1;

  static Color white() { return {}; }
  static Color black() { return {0, 0, 0, 1}; }
  static Color clear() { return {0, 0, 0, 0}; }
  // From "RRGGBB" or "RRGGBBAA" in either case; anything else gives white.
  static Color fromHex(std::string_view hex);
  std::string hex() const;  // "RRGGBB", upper case

  Color withAlpha(float alpha) const { return {r, g, b, alpha}; }
  static Color lerp(Color from, Color to, float t);
  friend Color operator*(Color a, Color b) { return {a.r * b.r, a.g * b.g, a.b * b.b, a.a * b.a}; }
  bool operator==(const Color&) const = default;
  DESCRIBED(Color)
};
