/*
 * Fills a Line with points computed from marker nodes whenever bRefresh is set. isPolygon chooses
 * the path: GetPoints samples a curve with one control point itself, while GetPolygonPoints hands
 * five markers to ZVBezierTools.
 */
#include "devtools/self_checks/ZVBezierTest.h"

#include "engine/draw/Line.h"
#include "engine/object/Node.h"
#include "game/effects_and_sound/ZVBezierTools.h"

using ZVTools::ZVBezierTools;

namespace ZVTest {

DESCRIBE(ZVBezierTest, Component) {
  PARTS(startPoint, selectPoint, endPoint, tangent1, tangent2, step, isPolygon, bRefresh);
}

void ZVBezierTest::onStart() {
  // A Line that is already there keeps its own width; the 0.2 is for one added here.
  mRender = get<Line>();
  if (mRender) return;
  mRender = add<Line>();
  mRender->startWidth = 0.2f;
}

void ZVBezierTest::onFrame() {
  // Reads and clears the flag in one step, so setting it gives one redraw. Moving a marker changes
  // nothing until it is set again.
  if (std::exchange(bRefresh, false))
    mRender->points = isPolygon ? GetPolygonPoints() : GetPoints();
}

// It ends a step early: the last piece is twice as long.
std::vector<Vec3> ZVBezierTest::GetPoints() const {
  const Vec3 start = startPoint->position(), end = endPoint->position();
  const Vec3 control = ZVBezierTools::GetTangentPoint(start, end, selectPoint->position());
  std::vector<Vec3> points = {start};
  // With step 5, i runs from 1 to 3 and gives 0.2, 0.4 and 0.6; the end follows at 1. With a step
  // of 2 or less only start and end remain.
  for (int i = 1; static_cast<float>(i) < step - 1; ++i)
    points.push_back(ZVBezierTools::GetPoint(start, end, control, static_cast<float>(i) / step));
  points.push_back(end);
  return points;
}

std::vector<Vec3> ZVBezierTest::GetPolygonPoints() const {
  std::vector<Vec3> markers;
  // The order matters, as the tool receives the markers as a sequence: both tangents stand between
  // selectPoint and endPoint.
  for (const Ref<Node>& marker : {startPoint, selectPoint, tangent1, tangent2, endPoint})
    markers.push_back(marker->position());
  return ZVBezierTools::GetPolyline(markers, 1, num::toInt(step), false, true);
}

Vec3 ZVBezierTest::GetTagentPoint(Vec3 start, Vec3 control) {
  return ZVBezierTools::Get3TangentPoint(start, control);
}

}  // namespace ZVTest
