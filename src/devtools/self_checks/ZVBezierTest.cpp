#include "devtools/self_checks/ZVBezierTest.h"

namespace ZVTest {

DESCRIBE(ZVBezierTest, Component) {
  PARTS(startPoint, selectPoint, endPoint, tangent1, tangent2, step, isPolygon, bRefresh);
}

void ZVBezierTest::onStart() { NOT_BUILT(); }

void ZVBezierTest::onFrame() { NOT_BUILT(); }

std::vector<Vec3> ZVBezierTest::GetPoints() const { NOT_BUILT(); }

std::vector<Vec3> ZVBezierTest::GetPolygonPoints() const { NOT_BUILT(); }

Vec3 ZVBezierTest::GetTagentPoint(Vec3 /*start*/, Vec3 /*control*/) { NOT_BUILT(); }

}  // namespace ZVTest
