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
  if (!shown || (material && !material->visible())) return;
  const Material::Look look = material ? material->look() : Material::Look{};
  const Color tint = color * look.color;
  // A material may bring another picture of the same shape: the look of a hero, a worn wall.
  const Texture* texture = shown->texture;
  Rect source = shown->outer;
  if (material && material->texture) {
    texture = material->texture;
    source = {0, 0, static_cast<float>(texture->width), static_cast<float>(texture->height)};
  }
  std::array<Vec2, 4> points;
  const std::array<Vec3, 4> places = corners(*shown);
  for (std::size_t i = 0; i < 4; ++i) points[i] = camera.toCanvas(places[i]);
  canvas.quad(texture, source, points, tint, look.grey, look.light);
}
