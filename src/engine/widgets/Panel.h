// Collects the widgets below it: they are hidden and faded together. A ClipPanel also cuts them off
// at its window, for drawing and for touches.
#pragma once

#include "engine/object/Component.h"

class Panel : public Component {
 public:
  float alpha = 1;
  // Whether a place on a node can be seen: all panels above are on and none cuts it off.
  static bool shows(const Node& node, Vec3 world);

  virtual bool inside(Vec3 /*world*/) const { return true; }
  DESCRIBED(Panel)
};

class ClipPanel : public Panel {
 public:
  Vec2 clipCenter, clipSize;  // size 0 is the whole screen
  Vec2 softness;              // width of the edge over which widgets fade
  // The box around its widgets is another one than in the last frame in which this was asked.
  bool widgetsChanged() const;
  bool inside(Vec3 world) const override;
  Rect window() const;  // in the panel's own space
  // How far content must move to lie in the window, or if it is longer to cover it. Soft edges
  // count as outside.
  Vec3 wayInside(const Bounds& content) const;

 private:
  mutable Bounds measured_;
  mutable double measuredAt_ = -1;  // in real time, which tells frames apart
  mutable bool changed_ = true;
  DESCRIBED(ClipPanel)
};
