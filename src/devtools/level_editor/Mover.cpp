/*
 * Moves its node at constant speed along a copy of a path, from the last point to the first.
 */
#include "devtools/level_editor/Mover.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/map/AStarPath.h"

DESCRIBE(Mover, Component) { HANDLERS(Move); }

// From the end of the path to its beginning.
void Mover::Move() {
  const AStarPath::Path path = AStarPath::instance()->GetPath(0);
  if (!path || path->empty()) return;
  pathList = *path;
  finished = pathList.size() == 1;
  startPos = pathList.back();
  node().position(startPos);
  // With three points the walk starts at index 2 and heads for 1.
  count = static_cast<int>(pathList.size()) - 2;
  if (!finished) endPos = pathList[count];
}

void Mover::onFrame() {
  if (finished) return;
  constexpr float near = 0.2f;
  dir = (endPos - startPos).unit();
  const float step = dir.length() * speed * Clock::frameTime();  // none before the first walk
  // With 0.5 left and a step of 0.4, the remaining 0.1 is under 0.2, so the node lands exactly on
  // the point.
  if (Vec3::distance(node().position(), endPos) - step >= near) {
    node().position(node().position() + dir * step);
    return;
  }
  node().position(endPos);
  startPos = endPos;
  finished = count == 0;
  --count;
  if (!finished) endPos = pathList[count];
}
