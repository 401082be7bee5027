// Whatever a camera draws: scene sprites, widgets, lines, particles. Far things are drawn first,
// then by depth, then in the order of the tree.
#pragma once

#include "engine/draw/Canvas.h"
#include "engine/object/Component.h"

class Camera;

class Drawable : public Component {
 public:
  bool shown = true;
  int depth = 0;

  virtual void draw(Canvas& canvas, const Camera& camera) = 0;
  // The larger is drawn first: the distance from the camera's plane.
  virtual float distance(const Camera& camera) const;

  // All that are shown now, in the order of the tree.
  static std::vector<Drawable*> all();

  DESCRIBED(Drawable)
};
