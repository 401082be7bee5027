#include "engine/draw/Painter.h"

namespace {

constexpr int whole = 256;  // a share of 1

// Two pixels side by side, with room to multiply.
using Lanes = std::uint16_t __attribute__((vector_size(16)));
using Bytes = std::uint8_t __attribute__((vector_size(16)));
using Bits = std::uint64_t __attribute__((vector_size(16)));
using HalfBytes = std::uint8_t __attribute__((vector_size(8)));

inline Lanes load(const std::uint32_t* two) {
  std::uint64_t bits;
  std::memcpy(&bits, two, sizeof bits);
  constexpr Bytes widened{0, 16, 1, 17, 2, 18, 3, 19, 4, 20, 5, 21, 6, 22, 7, 23};
  return reinterpret_cast<Lanes>(
      __builtin_shuffle(reinterpret_cast<Bytes>(Bits{bits, 0}), Bytes{}, widened));
}
inline void store(std::uint32_t* two, Lanes lanes) {
  const HalfBytes bytes = __builtin_convertvector(lanes, HalfBytes);
  std::memcpy(two, &bytes, 8);
}
inline Lanes times(Lanes lanes, Lanes shares) { return (lanes * shares + 128) >> 8; }

inline Lanes over(Lanes below, Lanes color) {
  const Lanes alpha = __builtin_shuffle(color, Lanes{3, 3, 3, 3, 7, 7, 7, 7});
  return color + times(below, whole - alpha - (alpha >> 7));
}
inline Lanes added(Lanes below, Lanes color) {
  const Lanes sum = below + (color & Lanes{255, 255, 255, 0, 255, 255, 255, 0});
  return sum > 255 ? Lanes{} + 255 : sum;
}

// How much of each of two neighbours goes into the pixel between them.
inline Lanes between(std::uint16_t shareOfSecond) {
  const std::uint16_t first = whole - shareOfSecond, second = shareOfSecond;
  return Lanes{first, first, first, first, second, second, second, second};
}
// Mixes two pairs of neighbours, already multiplied by their shares, into two pixels.
inline Lanes across(Lanes a, Lanes b) {
  return (__builtin_shuffle(a, b, Lanes{0, 1, 2, 3, 8, 9, 10, 11}) +
          __builtin_shuffle(a, b, Lanes{4, 5, 6, 7, 12, 13, 14, 15}) + 128) >>
         8;
}

// Goes along a row by pairs of pixels; the odd one at the end is done on copies.
template <class Call>
inline void alongRow(std::uint32_t* to, const std::uint32_t* from, int count, Call call) {
  int i = 0;
  for (; i + 2 <= count; i += 2) call(to + i, from + i);
  if (i == count) return;
  const std::uint32_t last[2] = {from[i], 0};
  std::uint32_t result[2] = {to[i], 0};
  call(result, last);
  to[i] = result[0];
}

void lay(std::uint32_t* to, const std::uint32_t* from, int count, Painter::Mix mix) {
  if (mix == Painter::Mix::Add) {
    return alongRow(to, from, count, [](std::uint32_t* below, const std::uint32_t* color) {
      store(below, added(load(below), load(color)));
    });
  }
  alongRow(to, from, count, [](std::uint32_t* below, const std::uint32_t* color) {
    if ((color[0] | color[1]) != 0) store(below, over(load(below), load(color)));
  });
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
  }
  int low() const { return std::min(at.front(), at.back()); }
  int high() const { return std::max(at.front(), at.back()); }
};

// Goes over the pixels between two rows of the paint.
void mixRows(std::uint32_t* to, const std::uint32_t* upper, const std::uint32_t* lower, int count,
             std::uint16_t shareOfLower) {
  const Lanes share = Lanes{} + shareOfLower, rest = whole - share;
  std::copy_n(upper, count, to);
  alongRow(to, lower, count, [&](std::uint32_t* a, const std::uint32_t* b) {
    store(a, (load(a) * rest + load(b) * share + 128) >> 8);
  });
}

// Each pixel from two neighbours of the row, which begins with pixel `low` of the paint.
void stretchRow(std::uint32_t* to, const std::uint32_t* row, int low, const std::vector<int>& at,
                const std::vector<Lanes>& shares) {
  const int* const places = at.data();
  const int count = static_cast<int>(at.size());
  const auto neighbours = [&](int x) { return load(row + (places[x] - low)) * shares[x]; };
  int x = 0;
  for (; x + 2 <= count; x += 2) store(to + x, across(neighbours(x), neighbours(x + 1)));
  if (x < count) store(to + x, across(neighbours(x), neighbours(x)));
}

void tintRow(std::uint32_t* to, const std::uint32_t* from, int count, Lanes tints) {
  alongRow(to, from, count,
           [&](std::uint32_t* a, const std::uint32_t* b) { store(a, times(load(b), tints)); });
}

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

  Lanes at(Vec2 texture) const {  // twice, side by side
    if (!paint_) return Lanes{} + 255;
    const int x = across_.hold(texture.x * size_.x), y = down_.hold(texture.y * size_.y);
    const std::uint32_t* const here = paint_->row(y / whole) + x / whole;
    Lanes both = load(here);
    if (const auto below = static_cast<std::uint16_t>(y % whole)) {
      const Lanes share = Lanes{} + below;
      both = (both * (whole - share) + load(here + paint_->width) * share + 128) >> 8;
    }
    both *= between(static_cast<std::uint16_t>(x % whole));
    return across(both, both);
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
  const bool tinted = tint != Color::white();
  stretched_.resize(count + 1);
  if (!paint) {
    for (int x = 0; x < count; x += 2) store(&stretched_[x], times(Lanes{} + 255, tints));
    for (int y = top; y < bottom; ++y) lay(row(y) + left, stretched_.data(), count, mix);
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
    if (!xs.exact) {
      stretchRow(stretched_.data(), colors, low, xs.at, shares);
      colors = stretched_.data();
    }
    if (tinted) {
      tintRow(stretched_.data(), colors, count, tints);
      colors = stretched_.data();
    }
    lay(row(y) + left, colors, count, mix);
  }
}

void Painter::triangle(const PaintedRef& paint, const std::array<Vertex, 3>& corners, Mix mix) {
  const auto& [a, b, c] = corners;
  const Vec2 ab = b.point - a.point, ac = c.point - a.point;
  const float area = ab.x * ac.y - ab.y * ac.x;
  if (!(std::fabs(area) > 1e-6f)) return;
  const Sampler sampler(paint.get(), a.texture, b.texture, c.texture);
  const bool oneColor = a.color == b.color && a.color == c.color;
  Lanes tints = sharesOf(a.color);
  const float upper = std::min({a.point.y, b.point.y, c.point.y});
  const float lower = std::max({a.point.y, b.point.y, c.point.y});
  const int top = std::max(clip_.top, pixelAt(std::ceil(upper - 0.5f)));
  const int bottom = std::min(clip_.bottom, pixelAt(std::ceil(lower - 0.5f)));
  for (int y = top; y < bottom; ++y) {
    const float middle = static_cast<float>(y) + 0.5f;
    const auto [from, to] = acrossTriangle({a.point, b.point, c.point}, middle);
    const int left = std::max(clip_.left, pixelAt(std::ceil(from - 0.5f)));
    const int right = std::min(clip_.right, pixelAt(std::ceil(to - 0.5f)));
    if (left >= right) continue;
    stretched_.resize(right - left + 1);
    for (int x = left; x < right; ++x) {
      const Vec2 away = Vec2{static_cast<float>(x) + 0.5f, middle} - a.point;
      const float toB = (away.x * ac.y - away.y * ac.x) / area;
      const float toC = (ab.x * away.y - ab.y * away.x) / area;
      if (!oneColor) tints = sharesOf(mixed(a.color, b.color, c.color, toB, toC));
      const Vec2 texture =
          a.texture + (b.texture - a.texture) * toB + (c.texture - a.texture) * toC;
      store(&stretched_[x - left], times(sampler.at(texture), tints));
    }
    lay(row(y) + left, stretched_.data(), right - left, mix);
  }
}
