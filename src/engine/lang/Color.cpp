/*
 * Converts colours from and to hexadecimal text and blends two of them part by part.
 */
#include "engine/lang/Color.h"

#include <fmt/format.h>

#include <charconv>

#include "engine/lang/Number.h"

Color Color::fromHex(std::string_view hex) {
  unsigned value = 0;
  const auto [end, error] = std::from_chars(hex.data(), hex.data() + hex.size(), value, 16);
  // Parsing stops at the first character that is not hexadecimal, so "12345G" fails by its end.
  if (error != std::errc() || end != hex.data() + hex.size() ||
      (hex.size() != 6 && hex.size() != 8)) {
    return white();
  }
  // Six digits get full alpha: FF8000 becomes FF8000FF.
  if (hex.size() == 6) value = value << 8 | 0xFF;
  const auto part = [value](int shift) {
    return static_cast<float>(value >> shift & 0xFF) / 255.0f;
  };
  return {part(24), part(16), part(8), part(0)};
}

std::string Color::hex() const {
  // Clamping keeps each part within two digits.
  const auto part = [](float value) { return num::round(num::clamp(value, 0.0f, 1.0f) * 255); };
  return fmt::format("{:02X}{:02X}{:02X}", part(r), part(g), part(b));
}

Color Color::lerp(Color from, Color to, float t) {
  return {num::lerp(from.r, to.r, t), num::lerp(from.g, to.g, t), num::lerp(from.b, to.b, t),
          num::lerp(from.a, to.a, t)};
}
