/*
 * Shows one frame of an atlas as a flat quad in the plane of its node. The corners come from the
 * frame's size, foot and scale, and serve the bounds, the drawing and the hit test alike, so these
 * agree on where the picture is. A material can tint it or replace its texture.
 */
#include "engine/draw/Sprite2D.h"

#include "engine/camera/Camera.h"
#include "engine/object/Node.h"

DESCRIBE(Sprite2D, Renderer) {
  FIELDS(collection, picture, scale, color);
  PROPERTIES(mirrored);
}

const Atlas::Frame* Sprite2D::frame() const {
  if (picture.empty()) return nullptr;
  return (collection ? collection : Atlas::named(""))->frame(picture);
}

std::array<Vec3, 4> Sprite2D::corners(const Atlas::Frame& frame) const {
  const Vec2 size = frame.size() / unitsPerWorldUnit;
  // The foot is a share of the size, counted from the top left. A frame of 200 by 100 with foot
  // (0.5, 1) and scale 1 spans -1 to 1 across and 0 to 1 up. With a negative x scale, left and
  // right change sides, which mirrors the picture.
  const float left = -frame.foot.x * size.x * scale.x, top = frame.foot.y * size.y * scale.y;
  const float right = left + size.x * scale.x, bottom = top - size.y * scale.y;
  const Mat4& toWorld = node().toWorld();
  return {toWorld.point({left, top}), toWorld.point({right, top}), toWorld.point({right, bottom}),
          toWorld.point({left, bottom})};
}

Bounds Sprite2D::bounds() const {
  Bounds bounds;
  if (const Atlas::Frame* shown = frame()) {
    for (const Vec3 corner : corners(*shown)) bounds.add(corner);
  }
  return bounds;
}

void Sprite2D::draw(Canvas& canvas, const Camera& camera) {
  const Atlas::Frame* shown = frame();
  const Material* material = drawingMaterial();
  // Unlike a mesh, a sprite without any material is still drawn, with the default look.
  if (!shown || (material && !material->visible())) return;
  const Material::Look look = material ? material->look() : Material::Look{};
  const Color tint = color * look.color;
  // A material may bring another picture of the same shape: the look of a hero, a worn wall.
  const Texture* texture = shown->texture;
  Rect source = shown->outer;
  if (material && material->texture) {
    texture = material->texture;
    // The replacement is used whole, not at the frame's place in the atlas.
    source = {0, 0, static_cast<float>(texture->width), static_cast<float>(texture->height)};
  }
  std::array<Vec2, 4> points;
  const std::array<Vec3, 4> places = corners(*shown);
  for (std::size_t i = 0; i < 4; ++i) points[i] = camera.toCanvas(places[i]);
  canvas.quad(texture, source, points, tint, look.grey, look.light);
}

bool Sprite2D::covers(const Camera& camera, Vec2 screen) const {
  const Atlas::Frame* const now = frame();
  if (!shown || !now || !now->texture) return false;
  const std::array<Vec3, 4> places = corners(*now);
  const Vec2 start = camera.toScreen(places[0]).xy();
  const Vec2 right = camera.toScreen(places[1]).xy() - start;
  const Vec2 down = camera.toScreen(places[3]).xy() - start, way = screen - start;
  const float area = right.x * down.y - right.y * down.x;
  // Zero when the picture is seen edge-on or has no size; there is nothing to hit then.
  if (area == 0) return false;
  // Solves way = x * right + y * down, which also works for turned and mirrored pictures. With
  // right (100, 0), down (0, 50) and way (25, 25), x is 0.25 and y is 0.5.
  const float x = (way.x * down.y - way.y * down.x) / area;
  const float y = (right.x * way.y - right.y * way.x) / area;
  if (x < 0 || y < 0 || x >= 1 || y >= 1) return false;
  const Texture& texture = *now->texture;
  const int column = static_cast<int>(now->outer.x + x * now->outer.width);
  const int row = static_cast<int>(now->outer.y + y * now->outer.height);
  const std::size_t alpha = std::size_t{4} * (row * texture.width + column) + 3;
  // More than half opaque counts as a hit. The frame's own pixels decide, even when a material
  // brings another texture.
  return alpha < texture.pixels.size() && texture.pixels[alpha] > 127;
}
