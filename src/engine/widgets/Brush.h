// Draws one widget the way its panels let it be seen: faded with them, cut off at their windows,
// and lit up or greyed as the widget says. Places are in the units of the widget's node, y up.
#pragma once

#include "engine/draw/Canvas.h"

class Camera;
class Widget;

class Brush {
 public:
  Brush(const Widget& widget, Canvas& canvas, const Camera& camera);

  bool seen() const { return seen_; }  // nothing is to be drawn otherwise
  Vec2 toCanvas(Vec2 place) const { return origin_ + right_ * place.x + up_ * place.y; }
  float pixels(float height) const { return up_.length() * height; }
  // The widget's colour, or another in its place, as it looks at a point through the panels.
  Color colorAt(Vec2 canvasPoint) const { return colorAt(canvasPoint, color_.withAlpha(1)); }
  Color colorAt(Vec2 canvasPoint, Color color) const;
  Color lit(Color color) const;  // for what is white in its texture, as letters are

  // Adds a part of the picture; the source is in pixels of the texture.
  void rectangle(const Texture& texture, Rect source, Rect place);
  int corner(const Texture& texture, Vec2 source, Vec2 place);
  void triangle(int a, int b, int c) { indices_.insert(indices_.end(), {a, b, c}); }
  void paint(const Texture& texture);  // all that was added

 private:
  // A panel's window on the canvas.
  struct Window {
    Rect pixels;
    Vec2 softness;
    float shareAt(Vec2 point) const;
  };
  void lookThrough(const Widget& widget, const Camera& camera);
  std::vector<float> cuts(float from, float to, float Vec2::*axis) const;

  Canvas& canvas_;
  Vec2 origin_, right_, up_;  // of the node on the canvas
  Color color_;
  float grey_ = 0, light_ = 0;
  bool seen_ = true;
  std::vector<Window> soft_;
  std::vector<Vertex> vertices_;
  std::vector<int> indices_;
};
