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
  float brightness = 0;  // 0..1: how far it is lit up towards white
  Pivot pivot = Pivot::Center;
  std::string atlasName;  // the built-in atlas or font it was made with; empty when there is none

  float alpha() const { return color.a; }
  void alpha(float alpha) { color.a = alpha; }
  Vec2 size() const;
  void size(Vec2 size);  // a mirrored widget stays mirrored
  // What is drawn, in units of the node's scale; of a label the size of its text.
  virtual Vec2 relativeSize() const { return {1, 1}; }
  // Where the top left corner lies, in sizes from the origin: x 0 when the widget starts there,
  // -0.5 centred, -1 when it ends there; y 0, 0.5 and 1.
  Vec2 pivotOffset() const;
  Rect localRect() const;               // in the node's own units; y is the lower edge
  std::array<Vec3, 4> corners() const;  // in the world, from the top left, clockwise
  Panel* panel() const;                 // the nearest above

  // The box around all widgets below a node, in that node's space.
  static Bounds boundsBelow(const Node& node, bool hidden = false);

  DESCRIBED(Widget)
};
