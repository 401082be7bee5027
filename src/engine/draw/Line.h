// A line through points of the world: beams, paths, curves.
#pragma once

#include "engine/draw/Renderer.h"

class Line : public Renderer {
 public:
  std::vector<Vec3> points;
  float startWidth = 0.2f;  // in world units, kept along the whole line
  Color color;

  int count() const { return static_cast<int>(points.size()); }
  void count(int count) { points.resize(static_cast<std::size_t>(std::max(count, 0))); }
  void point(int i, Vec3 place);  // outside the count nothing happens

  Bounds bounds() const override;
  void draw(Canvas& canvas, const Camera& camera) override;
  DESCRIBED(Line)
};
