// Collects the widgets below it: they are hidden and faded together. A ClipPanel also cuts them off
// at its window, for drawing and for touches.
#pragma once

#include "engine/object/Component.h"

class Panel : public Component {
 public:
  float alpha = 1;
  DESCRIBED(Panel)
};

class ClipPanel : public Panel {
 public:
  Vec2 clipCenter, clipSize;    // size 0 is the whole screen
  Vec2 softness;                // width of the edge over which widgets fade
  bool widgetsChanged() const;  // in the last frame
  bool inside(Vec3 world) const;
  DESCRIBED(ClipPanel)
};
