/*
 * Places a node each frame from the size of the UiRoot above it, writing the position only when it
 * differs.
 */
#include "engine/widgets/Anchor.h"

#include "engine/object/Node.h"
#include "engine/widgets/UiRoot.h"

DESCRIBE(Anchor, Component) { FIELDS(side, inset); }

void Anchor::onFrame() {
  const UiRoot* root = node().nearestAbove<UiRoot>();
  if (!root) return;
  // Sides count in rows of three from the top left: 5 gives column 1 and row 0, the right edge at
  // middle height.
  const int column = static_cast<int>(side) % 3 - 1, row = 1 - static_cast<int>(side) / 3;
  const Vec2 half = root->size() / 2;
  Vec3 place(half.x * static_cast<float>(column) + inset.x,
             half.y * static_cast<float>(row) + inset.y);
  // One of another anchor's group is held apart from it.
  if (node().parent()->get<Anchor>()) place -= node().parent()->localPosition();
  if (node().localPosition() != place) node().localPosition(place);
}
