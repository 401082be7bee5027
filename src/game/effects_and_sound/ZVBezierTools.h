// Points on smooth curves.
#pragma once

namespace ZVTools {

struct ZVBezierTools {
  using Points = std::vector<Vec3>;

  static Vec3 Get3TangentPoint(Vec3 start, Vec3 control);
  static Vec3 GetPoint(Vec3 start, Vec3 end, Vec3 control, float t);  // t from 0 to 1
  static Vec3 GetTangentPoint(Vec3 start, Vec3 end, Vec3 point);  // control of a curve through it
  // Both take four points. The first gives the controls of the piece between the middle two.
  static Points CalculControlVector3(const Points& points, float smooth);
  static Points Curve4(const Points& points, int numSteps);
  // A curve through all points, with so many steps between two of them.
  static Points GetPolyline(const Points& points, float smooth, int numSteps, bool isLoop,
                            bool isOpen);
  DESCRIBED(ZVBezierTools)
};

}  // namespace ZVTools
