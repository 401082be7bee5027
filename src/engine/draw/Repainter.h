// Paints frame after frame, each only where it differs from the one before: most of a city stands
// still, and all of a dialog. So it notes all that is to be painted first and compares it, tile by
// tile, with what the last frame had there.
#pragma once

#include "engine/draw/Painter.h"

class Repainter : public Painter {
 public:
  using Painter::Painter;

  void fill(Color color) override;
  void rectangle(const PaintedRef& paint, Rect from, const Box& to, Color tint, Mix mix) override;
  void triangle(const PaintedRef& paint, const std::array<Vertex, 3>& corners, Mix mix) override;
  // Paints the frame, and the next one begins. Gives what has changed.
  std::vector<Box> finish();

 private:
  struct Stroke {
    enum Kind { Fill, Rectangle, Triangle } kind;
    Box box;  // what it can touch
    PaintedRef paint;
    Rect from;
    Box to;
    std::array<Vertex, 3> corners;  // the first one's colour is that of the other kinds
    Mix mix;
    std::uint64_t sum() const;  // of everything that decides what it looks like
  };
  void note(const Stroke& stroke);
  std::vector<Box> changed();
  void paint(const Stroke& stroke);

  std::vector<Stroke> strokes_;
  std::vector<std::uint64_t> tiles_, before_;  // sums of the strokes that touch them
};
