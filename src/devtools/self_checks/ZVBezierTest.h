// Draws a curve through marker nodes.
#pragma once

#include "engine/object/Component.h"

class Line;

namespace ZVTest {

class ZVBezierTest : public Component {
 public:
  Ref<Node> startPoint, selectPoint, endPoint, tangent1, tangent2;
  float step = 20;
  bool isPolygon = false;  // a smooth line through all five markers
  bool bRefresh = false;   // draws once more

  void onStart() override;
  void onFrame() override;
  std::vector<Vec3> GetPoints() const;
  std::vector<Vec3> GetPolygonPoints() const;
  static Vec3 GetTagentPoint(Vec3 start, Vec3 control);

 private:
  Ref<Line> mRender;
  DESCRIBED(ZVBezierTest)
};

}  // namespace ZVTest
