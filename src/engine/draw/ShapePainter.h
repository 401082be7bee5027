// Paints simple shapes with smooth edges and soft light from the top left into a texture. Lengths
// are in units of the picture, y goes down.
#pragma once

#include "engine/draw/Texture.h"

// How a shape is filled.
struct Paint {
  Color top, bottom;
  Color edge{0, 0, 0, 0};  // of the line around the shape
  float edgeWidth = 0;
  float relief = 0;  // width of the rim that catches light, which makes the shape look round
  float blur = 0;    // of the outline, for shadows and glows

  static Paint flat(Color color) { return {color, color}; }
  // The common look of things: a soft gradient, a dark line around it, a little relief.
  static Paint solid(Color color, float edgeWidth = 2.5f, float relief = 6);
};

class ShapePainter {
 public:
  // Each unit becomes so many pixels.
  ShapePainter(Vec2 size, float density);

  // Draws something from a point on, so much larger or smaller, and mirrored if wanted.
  template <class Draw>
  void within(Vec2 origin, float scale, bool mirrored, const Draw& draw) {
    const Place outer = place_;
    place_.origin = at(origin);
    place_.scale *= scale;
    place_.mirrored ^= mirrored;
    draw();
    place_ = outer;
  }

  void box(Rect box, float radius, const Paint& paint);
  void ellipse(Vec2 center, Vec2 radii, const Paint& paint);
  void circle(Vec2 center, float radius, const Paint& paint) {
    ellipse(center, {radius, radius}, paint);
  }
  void polygon(const std::vector<Vec2>& points, const Paint& paint, float rounding = 1);
  void line(const std::vector<Vec2>& points, float width, const Paint& paint);
  // In one line around a point, made smaller when it is wider than the given width.
  void text(std::string_view utf8, Vec2 center, float height, float width, Color color,
            float outline = 0);
  // Takes away what was drawn outside of a box.
  void cut(Rect box, float radius);
  // Makes everything drawn so far fainter towards the given share of it.
  void fade(float alpha);

  Ref<Texture> finish(std::string name) const;

 private:
  // Fills where the distance, in pixels, is below zero.
  template <class Distance>
  void fill(Rect bounds, const Paint& paint, const Distance& distance);
  void blend(int x, int y, Color color);
  Vec2 at(Vec2 point) const;  // as a place of the whole picture
  Vec2 pixel(Vec2 point) const { return at(point) * density_; }
  float pixels(float length) const { return length * place_.scale * density_; }

  int width_, height_;
  float density_;
  struct Place {
    Vec2 origin;
    float scale = 1;
    bool mirrored = false;
  } place_;
  std::vector<Color> colors_;
};

Color lighter(Color color, float amount);
Color darker(Color color, float amount);
