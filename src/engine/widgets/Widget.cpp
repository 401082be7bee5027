/*
 * Works out where a widget lies from its node's scale and its pivot. pivotOffset() feeds
 * localRect(), whose edges corners() takes to the world, and boundsBelow() gathers those corners
 * into one box.
 */
#include "engine/widgets/Widget.h"

#include "engine/object/Node.h"
#include "engine/widgets/Panel.h"

DESCRIBE_ENUM(Pivot) {
  MEMBERS(TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight);
}
DESCRIBE(Widget, Drawable) {
  FIELDS(color, grey, brightness, pivot, atlasName);
  PROPERTIES(alpha, size);
}

Vec2 Widget::size() const {
  const Vec3 scale = node().localScale();
  return {std::fabs(scale.x), std::fabs(scale.y)};
}

void Widget::size(Vec2 size) {
  const Vec3 old = node().localScale();
  // The sign of the old scale holds the mirroring, so a side once set to 0 comes back unmirrored.
  node().localScale({old.x < 0 ? -size.x : size.x, old.y < 0 ? -size.y : size.y, old.z});
}

Vec2 Widget::pivotOffset() const {
  const int place = static_cast<int>(pivot);  // row by row, from the top left
  // Relies on the order of the enum: BottomRight is 8, so column 2 and row 2 give (-1, 1).
  return {-0.5f * static_cast<float>(place % 3), 0.5f * static_cast<float>(place / 3)};
}

Rect Widget::localRect() const {
  const Vec2 size = relativeSize(), offset = pivotOffset();
  // The offset names the top edge, so one height is taken off: centred, a size of 1 by 1 starts at
  // (-0.5, -0.5).
  return {offset.x * size.x, (offset.y - 1) * size.y, size.x, size.y};
}

std::array<Vec3, 4> Widget::corners() const {
  const Rect rect = localRect();
  const Mat4& toWorld = node().toWorld();
  return {toWorld.point({rect.x, rect.top()}), toWorld.point({rect.right(), rect.top()}),
          toWorld.point({rect.right(), rect.y}), toWorld.point({rect.x, rect.y})};
}

Panel* Widget::panel() const { return node().nearestAbove<Panel>(); }

Bounds Widget::boundsBelow(const Node& node, bool hidden) {
  const Mat4 toNode = node.toWorld().inverse();
  Bounds bounds;
  for (const Widget* widget : node.allBelow<Widget>(hidden)) {
    if (!hidden && !(widget->enabled() && widget->shown)) continue;
    // All four corners are needed, as a widget may be turned against the node.
    for (const Vec3 corner : widget->corners()) bounds.add(toNode.point(corner));
  }
  return bounds;
}
