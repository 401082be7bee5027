// What a screen is made of. A widget's size IS the local scale of its node, in UI units: an image
// of 100 by 50 has the scale (100, 50, 1). So containers are plain nodes, and a widget has no
// children that should keep their own size. x goes right, y up, the origin is the middle of the
// screen.
#pragma once

#include "engine/draw/Drawable.h"

class Panel;

enum class Pivot { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight };

class Widget : public Drawable {
 public:
  Color color;
  float grey = 0;        // 0..1: how much of the colour is taken out
  float brightness = 0;  // -1..1, added to the colour
  Pivot pivot = Pivot::Center;

  float alpha() const { return color.a; }
  void alpha(float alpha) { color.a = alpha; }
  Vec2 size() const;
  void size(Vec2 size);
  // How far the widget reaches from its origin: x 0 when it starts there, -0.5 centred, -1 when it
  // ends there; y alike from the top.
  Vec2 pivotOffset() const;
  std::array<Vec3, 4> corners() const;  // in the world, from the top left, clockwise
  Panel* panel() const;                 // the nearest above

  // The box around all widgets below a node, in that node's space.
  static Bounds boundsBelow(const Node& node, bool hidden = false);

  float distance(const Camera& camera) const override;

  DESCRIBED(Widget)
};
