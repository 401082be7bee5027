/*
 * Turns a row of world points into one connected strip of triangles on the canvas, equally wide at
 * every depth and coloured by the material's look.
 */
#include "engine/draw/Line.h"

#include "engine/camera/Camera.h"

DESCRIBE(Line, Renderer) {
  FIELDS(points, startWidth, color);
  PROPERTIES(count);
  FUNCTIONS(point);
}

void Line::point(int i, Vec3 place) {
  if (i >= 0 && i < count()) points[static_cast<std::size_t>(i)] = place;
}

Bounds Line::bounds() const {
  Bounds bounds;
  for (const Vec3 point : points) bounds.add(point);
  return bounds;
}

void Line::draw(Canvas& canvas, const Camera& camera) {
  const Material* material = drawingMaterial();
  if (material && !material->visible()) return;
  const Material::Look look = material ? material->look() : Material::Look{};
  // Half the width in pixels, taking camera.size as half the height in view: 0.2 wide, 1000 pixels
  // high and size 5 give 10.
  const float half = startWidth / 2 * camera.pixels().height / (2 * camera.size);
  // Two corners beside each point, square to the way from its neighbour before to the one behind.
  std::vector<Vertex> vertices;
  std::vector<int> triangles;
  for (std::size_t i = 0; i < points.size(); ++i) {
    const Vec2 before = camera.toCanvas(points[i == 0 ? 0 : i - 1]);
    const Vec2 behind = camera.toCanvas(points[std::min(i + 1, points.size() - 1)]);
    const Vec2 way = behind - before, at = camera.toCanvas(points[i]);
    // Neighbours that fall on the same spot give a length of 0; the lower limit avoids dividing by
    // it.
    const float length = std::max(way.length(), 1e-3f);
    const Vec2 side = Vec2{-way.y, way.x} * (half / length);
    // Goes by index, not by distance: five points give 0, 0.25, 0.5, 0.75 and 1.
    const float along = static_cast<float>(i) / static_cast<float>(std::max(count() - 1, 1));
    vertices.push_back({at + side, {along, 0}, color * look.color});
    vertices.push_back({at - side, {along, 1}, color * look.color});
    if (i == 0) continue;
    const int last = static_cast<int>(vertices.size()) - 1;
    // Joins this pair of corners to the one before: at i = 1 the triangles are 0, 1, 3 and 0, 3,
    // 2.
    triangles.insert(triangles.end(), {last - 3, last - 2, last, last - 3, last, last - 1});
  }
  canvas.triangles(material ? material->texture.get() : nullptr, vertices, triangles, look.grey,
                   look.light);
}
