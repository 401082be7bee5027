/*
 * Records the strokes of a frame instead of painting them, and mixes a sum of each into every tile
 * it touches. finish() compares these sums with those of the last frame, joins differing tiles
 * into boxes and replays the strokes there, clipped to each box. Then the sums become the ones to
 * compare with, and recording starts afresh.
 */
#include "engine/draw/Repainter.h"

namespace {

constexpr int tile = 32;  // pixels

// Rounds up, so a partly filled tile counts: 32 pixels make 1 tile, 33 make 2.
int tiles(int pixels) { return (pixels + tile - 1) / tile; }

// The result depends on the order of the values, so two overlapping strokes that swap places
// change the sum of their tiles.
std::uint64_t mixed(std::uint64_t sum, std::uint64_t value) {
  sum = (sum ^ value) * 0x9E3779B97F4A7C15u;
  return sum ^ sum >> 29;
}

// Of all numbers in a plain value.
template <class T>
std::uint64_t mixedAll(std::uint64_t sum, const T& value) {
  // The value is read as raw 32-bit pieces, so its size must divide evenly. Bits are compared, not
  // numbers: 0.0 and -0.0 give different sums.
  static_assert(sizeof(T) % sizeof(std::uint32_t) == 0);
  std::uint32_t numbers[sizeof(T) / sizeof(std::uint32_t)];
  std::memcpy(numbers, &value, sizeof value);
  for (const std::uint32_t number : numbers) sum = mixed(sum, number);
  return sum;
}

}  // namespace

std::uint64_t Repainter::Stroke::sum() const {
  std::uint64_t sum = mixed(kind * 2 + static_cast<int>(mix), paint ? paint->version : 0);
  sum = mixedAll(mixedAll(sum, box), corners[0].color);
  // The box is already clipped, so it alone cannot tell which part of the picture shows; from and
  // to settle that.
  if (kind == Rectangle) return mixedAll(mixedAll(sum, from), to);
  return kind == Triangle ? mixedAll(sum, corners) : sum;
}

void Repainter::fill(Color color) {
  note({Stroke::Fill, clip_, nullptr, {}, {}, {Vertex{{}, {}, color}}, Mix::Over});
}

void Repainter::rectangle(const PaintedRef& paint, Rect from, const Box& to, Color tint, Mix mix) {
  note({Stroke::Rectangle, common(clip_, to), paint, from, to, {Vertex{{}, {}, tint}}, mix});
}

void Repainter::triangle(const PaintedRef& paint, const std::array<Vertex, 3>& corners, Mix mix) {
  const auto [left, right] =
      std::minmax({corners[0].point.x, corners[1].point.x, corners[2].point.x});
  const auto [top, bottom] =
      std::minmax({corners[0].point.y, corners[1].point.y, corners[2].point.y});
  // Rounded outwards to take in pixels touched in part: 3.2 to 7.1 becomes 3 to 8.
  const Box around{pixelAt(std::floor(left)), pixelAt(std::floor(top)), pixelAt(std::ceil(right)),
                   pixelAt(std::ceil(bottom))};
  note({Stroke::Triangle, common(clip_, around), paint, {}, {}, corners, mix});
}

void Repainter::note(const Stroke& stroke) {
  if (stroke.box.empty()) return;
  const int columns = tiles(width());
  tiles_.resize(std::size_t{1} * columns * tiles(height()));
  const std::uint64_t sum = stroke.sum();
  // The end is exclusive: a box from 30 to 70 touches tiles 0, 1 and 2.
  for (int y = stroke.box.top / tile; y < tiles(stroke.box.bottom); ++y) {
    for (int x = stroke.box.left / tile; x < tiles(stroke.box.right); ++x) {
      std::uint64_t& own = tiles_[y * columns + x];
      own = mixed(own, sum);
    }
  }
  strokes_.push_back(stroke);
}

// Tiles side by side in one box, and rows that change from and to the same place.
std::vector<Box> Repainter::changed() {
  std::vector<Box> boxes;
  const int columns = tiles(width());
  // In the first frame this fills in zeros, which differ from the sums of touched tiles.
  before_.resize(tiles_.size());
  for (int y = 0; y < tiles(height()); ++y) {
    for (int x = 0; x < columns; ++x) {
      const auto differs = [&](int column) {
        return column < columns && tiles_[y * columns + column] != before_[y * columns + column];
      };
      const int start = x;
      while (differs(x)) ++x;
      if (x == start) continue;
      // Whole tiles, so the last box may reach past the edge of the picture. With columns 2 and 3
      // changed, x stops at 4 and the run spans 64 to 128.
      const Box run{start * tile, y * tile, x * tile, (y + 1) * tile};
      const auto above = std::ranges::find_if(boxes, [&](const Box& box) {
        return box.left == run.left && box.right == run.right && box.bottom == run.top;
      });
      if (above == boxes.end()) {
        boxes.push_back(run);
      } else {
        above->bottom = run.bottom;
      }
    }
  }
  return boxes;
}

std::vector<Box> Repainter::finish() {
  const std::vector<Box> boxes = changed();
  for (const Box& box : boxes) {
    // Unchanged strokes are replayed too, in their recorded order, because a changed tile is built
    // up again from the lowest one.
    for (const Stroke& stroke : strokes_) {
      clip(common(box, stroke.box));
      if (!clip_.empty()) paint(stroke);
    }
  }
  // The next frame's strokes are clipped by this as they are noted, so it must be the whole
  // picture again.
  clip({0, 0, width(), height()});
  strokes_.clear();
  before_ = std::exchange(tiles_, {});
  return boxes;
}

void Repainter::paint(const Stroke& stroke) {
  const Color color = stroke.corners[0].color;
  switch (stroke.kind) {
    case Stroke::Fill:
      // The calls name Painter, since the overrides here would record the stroke again instead of
      // painting it.
      return Painter::fill(color);
    case Stroke::Rectangle:
      return Painter::rectangle(stroke.paint, stroke.from, stroke.to, color, stroke.mix);
    case Stroke::Triangle:
      return Painter::triangle(stroke.paint, stroke.corners, stroke.mix);
  }
}
