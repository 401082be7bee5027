#include "engine/draw/Painter.h"

namespace {

constexpr int whole = 256;  // a share of 1

// Two pixels side by side, with room to multiply.
using Lanes = std::uint16_t __attribute__((vector_size(16)));
using Bytes = std::uint8_t __attribute__((vector_size(16)));
using Bits = std::uint64_t __attribute__((vector_size(16)));
using HalfBytes = std::uint8_t __attribute__((vector_size(8)));

inline std::uint64_t bitsOf(const std::uint32_t* two) {
  std::uint64_t bits;
  std::memcpy(&bits, two, sizeof bits);
  return bits;
}
inline std::uint64_t bitsOf(Lanes lanes) {
  const HalfBytes bytes = __builtin_convertvector(lanes, HalfBytes);
  std::uint64_t bits;
  std::memcpy(&bits, &bytes, sizeof bits);
  return bits;
}
inline Lanes load(const std::uint32_t* two) {
  const auto bytes = reinterpret_cast<Bytes>(Bits{bitsOf(two), 0});
  return reinterpret_cast<Lanes>(__builtin_shufflevector(bytes, Bytes{}, 0, 16, 1, 17, 2, 18, 3, 19,
                                                         4, 20, 5, 21, 6, 22, 7, 23));
}
inline void store(std::uint32_t* two, std::uint64_t bits) { std::memcpy(two, &bits, sizeof bits); }
inline Lanes times(Lanes lanes, Lanes shares) { return (lanes * shares + 128) >> 8; }

inline Lanes over(Lanes below, Lanes color) {
  const Lanes alpha = __builtin_shufflevector(color, color, 3, 3, 3, 3, 7, 7, 7, 7);
  return color + times(below, whole - alpha - (alpha >> 7));
}
inline Lanes added(Lanes below, Lanes color) {
  const Lanes sum = below + (color & Lanes{255, 255, 255, 0, 255, 255, 255, 0});
  return sum > 255 ? Lanes{} + 255 : sum;
}

// How much of each of two neighbours goes into the pixel between them.
inline Lanes between(std::uint16_t shareOfSecond) {
  constexpr std::uint16_t less = -1;
  return Lanes{whole, whole, whole, whole} +
         Lanes{less, less, less, less, 1, 1, 1, 1} * (Lanes{} + shareOfSecond);
}
// The first pixels of two pairs.
inline Lanes sideBySide(Lanes a, Lanes b) {
  return __builtin_shufflevector(a, b, 0, 1, 2, 3, 8, 9, 10, 11);
}
// Mixes two pairs of neighbours, already multiplied by their shares, into two pixels.
inline Lanes across(Lanes a, Lanes b) {
  return (sideBySide(a, b) + __builtin_shufflevector(a, b, 4, 5, 6, 7, 12, 13, 14, 15) + 128) >> 8;
}

// Lays a row of colours over the picture, or adds them. The call gives those of a place and the
// next one, also behind the last.
template <class Colors>
void lay(std::uint32_t* to, int count, Painter::Mix mix, const Colors& colors) {
  constexpr std::uint64_t opaque = 0xFF000000FF000000;
  const auto laid = [&](int place, const std::uint32_t* below) {
    const Lanes color = colors(place);
    if (mix == Painter::Mix::Add) return bitsOf(added(load(below), color));
    const std::uint64_t bits = bitsOf(color);
    if ((bits & opaque) == opaque) return bits;
    return bits == 0 ? bitsOf(below) : bitsOf(over(load(below), color));
  };
  int i = 0;
  for (; i + 2 <= count; i += 2) store(to + i, laid(i, to + i));
  if (i == count) return;
  const std::uint32_t last[2] = {to[i], 0};
  to[i] = static_cast<std::uint32_t>(laid(i, last));
}

// Shares for one pixel, twice: of a colour multiplied by its alpha.
Lanes sharesOf(Color color) {
  const auto part = [](float value) { return num::clamp(value, 0.0f, 1.0f); };
  const float alpha = part(color.a);
  Lanes all{};
  const float values[] = {part(color.r) * alpha, part(color.g) * alpha, part(color.b) * alpha,
                          alpha};
  for (int i = 0; i < 8; ++i) {
    const int byte = static_cast<int>(values[i % 4] * 255 + 0.5f);
    all[i] = static_cast<std::uint16_t>(byte + (byte >> 7));
  }
  return all;
}

// The pixels of the paint on one axis from which a part of it may take colours: nothing is mixed in
// from beside it.
struct Part {
  float low, high;
  Part(float from, float to, int size) {
    const float last = static_cast<float>(size - 1);
    low = std::min(last, std::max(0.0f, std::floor(std::min(from, to) + 0.01f)));
    high = std::min(last, std::max(low, std::ceil(std::max(from, to) - 0.01f) - 1));
  }
  // The first of the two neighbours between which a place lies, in 256ths; also for no number.
  int hold(float place) const {
    return static_cast<int>(std::min(high, std::max(low, place - 0.5f)) * whole + 0.5f);
  }
};

// From which pixels of the paint those along one axis of the picture take their colour.
struct Places {
  std::vector<int> at;               // and the one behind it
  std::vector<std::uint16_t> share;  // of the one behind
  bool exact = true;                 // one pixel for each, in order

  // For the pixels from `first` to before `last` of those that show the part.
  Places(float from, float length, int start, int end, int first, int last, int size) {
    const Part part(from, from + length, size);
    const float step = length / static_cast<float>(end - start);
    at.reserve(last - first);
    share.reserve(last - first);
    for (int i = first; i < last; ++i) {
      const int place = part.hold(from + (static_cast<float>(i - start) + 0.5f) * step);
      at.push_back(place / whole);
      share.push_back(static_cast<std::uint16_t>(place % whole));
      exact &= share.back() == 0 && at.back() == at.front() + (i - first);
    }
    at.push_back(at.back());  // pixels are done by pairs
    share.push_back(share.back());
  }
  int low() const { return std::min(at.front(), at.back()); }
  int high() const { return std::max(at.front(), at.back()); }
};

// Goes over the pixels between two rows of the paint.
void mixRows(std::uint32_t* to, const std::uint32_t* upper, const std::uint32_t* lower, int count,
             std::uint16_t shareOfLower) {
  const Lanes share = Lanes{} + shareOfLower, rest = whole - share;
  for (int x = 0; x < count; x += 2)
    store(to + x, bitsOf((load(upper + x) * rest + load(lower + x) * share + 128) >> 8));
}

// A point of the paint, in 256ths of its pixels.
struct Spot {
  unsigned x, y;
};

// The colour of the paint around a point, never from beyond the corners given.
class Sampler {
 public:
  Sampler(const Painted* paint, Vec2 a, Vec2 b, Vec2 c)
      : paint_(paint),
        size_(paint ? Vec2{static_cast<float>(paint->width), static_cast<float>(paint->height)}
                    : Vec2{1, 1}),
        across_(std::min({a.x, b.x, c.x}) * size_.x, std::max({a.x, b.x, c.x}) * size_.x,
                static_cast<int>(size_.x)),
        down_(std::min({a.y, b.y, c.y}) * size_.y, std::max({a.y, b.y, c.y}) * size_.y,
              static_cast<int>(size_.y)) {}

  Spot spot(Vec2 texture) const {
    return {static_cast<unsigned>(across_.hold(texture.x * size_.x)),
            static_cast<unsigned>(down_.hold(texture.y * size_.y))};
  }
  // The neighbours between which it lies, each multiplied by its share.
  Lanes neighbours(Spot spot) const {
    if (!paint_) return (Lanes{} + 255) * between(0);
    const std::uint32_t* const here = paint_->row(spot.y / whole) + spot.x / whole;
    Lanes both = load(here);
    if (const auto below = static_cast<std::uint16_t>(spot.y % whole)) {
      const Lanes share = Lanes{} + below;
      both = (both * (whole - share) + load(here + paint_->width) * share + 128) >> 8;
    }
    return both * between(static_cast<std::uint16_t>(spot.x % whole));
  }

 private:
  const Painted* paint_;
  Vec2 size_;
  Part across_, down_;
};

// Where a row enters and leaves a triangle.
std::pair<float, float> acrossTriangle(const std::array<Vec2, 3>& corners, float y) {
  float from = std::numeric_limits<float>::max(), to = -from;
  for (int i = 0; i < 3; ++i) {
    // From the upper end, so that triangles side by side agree on the edge between them.
    Vec2 start = corners[i], end = corners[(i + 1) % 3];
    if (start.y > end.y) std::swap(start, end);
    if (start.y > y || end.y <= y) continue;
    const float x = start.x + (end.x - start.x) * ((y - start.y) / (end.y - start.y));
    from = std::min(from, x);
    to = std::max(to, x);
  }
  return {from, to};
}

Color mixed(Color a, Color b, Color c, float toB, float toC) {
  const auto mix = [&](float Color::*part) {
    return a.*part + (b.*part - a.*part) * toB + (c.*part - a.*part) * toC;
  };
  return {mix(&Color::r), mix(&Color::g), mix(&Color::b), mix(&Color::a)};
}

}  // namespace

Box common(const Box& a, const Box& b) {
  return {std::max(a.left, b.left), std::max(a.top, b.top), std::min(a.right, b.right),
          std::min(a.bottom, b.bottom)};
}

Painter::Painter(std::uint8_t* pixels, int width, int height)
    : clip_{0, 0, width, height},
      pixels_(reinterpret_cast<std::uint32_t*>(pixels)),
      width_(width),
      height_(height) {}

void Painter::fill(Color color) {
  const auto byte = [](float value) {
    return static_cast<std::uint32_t>(num::clamp(value, 0.0f, 1.0f) * 255 + 0.5f);
  };
  const std::uint32_t pixel =
      byte(color.r) | byte(color.g) << 8 | byte(color.b) << 16 | byte(color.a) << 24;
  if (clip_.empty()) return;
  for (int y = clip_.top; y < clip_.bottom; ++y)
    std::fill(row(y) + clip_.left, row(y) + clip_.right, pixel);
}

void Painter::rectangle(const PaintedRef& paint, Rect from, const Box& to, Color tint, Mix mix) {
  const auto [left, top, right, bottom] = common(clip_, to);
  const int count = right - left;
  if (count <= 0 || top >= bottom) return;
  const Lanes tints = sharesOf(tint);
  if (!paint) {
    const Lanes color = times(Lanes{} + 255, tints);
    for (int y = top; y < bottom; ++y) lay(row(y) + left, count, mix, [&](int) { return color; });
    return;
  }
  const Places xs(from.x, from.width, to.left, to.right, left, right, paint->width);
  const Places ys(from.y, from.height, to.top, to.bottom, top, bottom, paint->height);
  std::vector<Lanes> shares;
  if (!xs.exact) std::ranges::transform(xs.share, std::back_inserter(shares), between);
  const int low = xs.low(), used = std::min(xs.high() + 2, paint->width) - low;
  mixed_.resize(used + 1);
  for (int y = top; y < bottom; ++y) {
    const int place = ys.at[y - top];
    const std::uint32_t* colors = paint->row(place) + low;
    if (const std::uint16_t share = ys.share[y - top]) {
      mixRows(mixed_.data(), colors, paint->row(place + 1) + low, used, share);
      colors = mixed_.data();
    }
    const auto layTinted = [&](const auto& color) {
      if (tint == Color::white()) return lay(row(y) + left, count, mix, color);
      lay(row(y) + left, count, mix, [&](int x) { return times(color(x), tints); });
    };
    if (xs.exact) {
      layTinted([&](int x) { return load(colors + x); });
    } else {
      const auto neighbours = [&](int x) { return load(colors + (xs.at[x] - low)) * shares[x]; };
      layTinted([&](int x) { return across(neighbours(x), neighbours(x + 1)); });
    }
  }
}

void Painter::triangle(const PaintedRef& paint, const std::array<Vertex, 3>& corners, Mix mix) {
  const auto& [a, b, c] = corners;
  const Vec2 ab = b.point - a.point, ac = c.point - a.point;
  const float area = ab.x * ac.y - ab.y * ac.x;
  if (!(std::fabs(area) > 1e-6f)) return;
  const Sampler sampler(paint.get(), a.texture, b.texture, c.texture);
  const bool oneColor = a.color == b.color && a.color == c.color;
  const Lanes tints = sharesOf(a.color);
  const float upper = std::min({a.point.y, b.point.y, c.point.y});
  const float lower = std::max({a.point.y, b.point.y, c.point.y});
  const int top = std::max(clip_.top, pixelAt(std::ceil(upper - 0.5f)));
  const int bottom = std::min(clip_.bottom, pixelAt(std::ceil(lower - 0.5f)));
  std::vector<Spot> spots;
  for (int y = top; y < bottom; ++y) {
    const float middle = static_cast<float>(y) + 0.5f;
    const auto [from, to] = acrossTriangle({a.point, b.point, c.point}, middle);
    const int left = std::max(clip_.left, pixelAt(std::ceil(from - 0.5f)));
    const int right = std::min(clip_.right, pixelAt(std::ceil(to - 0.5f)));
    const int count = right - left;
    if (count <= 0) continue;
    spots.resize(count + 1);
    const auto shares = [&](int i) {  // of the second corner and the third
      const Vec2 away = Vec2{static_cast<float>(left + i) + 0.5f, middle} - a.point;
      return Vec2{(away.x * ac.y - away.y * ac.x) / area, (ab.x * away.y - ab.y * away.x) / area};
    };
    // In a loop of its own, which the compiler does for several pixels at once.
    for (int i = 0; i < count; ++i) {
      const auto [toB, toC] = shares(i);
      spots[i] =
          sampler.spot(a.texture + (b.texture - a.texture) * toB + (c.texture - a.texture) * toC);
    }
    const auto color = [&](int i) {
      return across(sampler.neighbours(spots[i]), sampler.neighbours(spots[i + 1]));
    };
    const auto tint = [&](int i) {
      const auto [toB, toC] = shares(i);
      return sharesOf(mixed(a.color, b.color, c.color, toB, toC));
    };
    if (oneColor) {
      lay(row(y) + left, count, mix, [&](int i) { return times(color(i), tints); });
    } else {
      lay(row(y) + left, count, mix,
          [&](int i) { return times(color(i), sideBySide(tint(i), tint(i + 1))); });
    }
  }
}
