// A picture of the scene. It stands in its node's own plane with its foot at the node's place, so a
// node that takes the camera's forward axis shows it upright.
#pragma once

#include "engine/draw/Atlas.h"
#include "engine/draw/Renderer.h"

class Sprite2D : public Renderer {
 public:
  static constexpr float unitsPerWorldUnit = 100;  // of a picture's own size

  Ref<Atlas> collection;  // none shows the pictures that belong to no atlas
  std::string picture;    // the empty name shows nothing
  Vec3 scale{1, 1, 1};    // beside the node's; x below 0 shows it mirrored
  Color color;

  bool mirrored() const { return scale.x < 0; }
  void mirrored(bool on) { scale.x = on ? -std::fabs(scale.x) : std::fabs(scale.x); }
  const Atlas::Frame* frame() const;
  Bounds bounds() const override;
  void draw(Canvas& canvas, const Camera& camera) override;
  // Whether it can be seen there that the picture is, not only its rectangle.
  bool covers(const Camera& camera, Vec2 screen) const;

 private:
  std::array<Vec3, 4> corners(const Atlas::Frame& frame) const;  // from the top left, clockwise
  DESCRIBED(Sprite2D)
};
