// A picture of its own size into which cameras draw in place of the screen.
#pragma once

#include "engine/draw/Canvas.h"

class Camera;

class PictureTarget : public Asset {
 public:
  Ref<Texture> picture;  // what was drawn so far

  static Ref<PictureTarget> create(std::string name, int width, int height);
  ~PictureTarget() override;

  int width() const { return picture ? picture->width : 0; }
  int height() const { return picture ? picture->height : 0; }
  void resize(int width, int height);  // what was drawn is gone

  // Calls back with a canvas that draws into it, over what is there.
  void draw(const std::function<void(Canvas&)>& paint);
  // Cameras in the order given, each with its own clear rule; their own targets are left alone.
  void draw(const std::vector<Camera*>& cameras);
  // A part of it as an opaque picture of its own; pixels from the top left.
  Ref<Texture> read(Rect pixels) const;

  DESCRIBED(PictureTarget)
};
