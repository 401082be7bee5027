/*
 * Computes points on quadratic and cubic Bézier curves. GetPolyline slides a window of four points
 * along its input; CalculControlVector3 turns each window into a cubic piece between the middle
 * two, and Curve4 samples that piece.
 */
#include "game/effects_and_sound/ZVBezierTools.h"

namespace ZVTools {

DESCRIBE(ZVBezierTools) {}

// Goes a third of the way beyond control: from 0 with control 3 it gives 4.
Vec3 ZVBezierTools::Get3TangentPoint(Vec3 start, Vec3 control) {
  return start + (control - start) * (4.0f / 3);
}

Vec3 ZVBezierTools::GetPoint(Vec3 start, Vec3 end, Vec3 control, float t) {
  const float rest = 1 - t;
  return rest * rest * start + 2 * t * rest * control + t * t * end;
}

// The curve meets the point at t = 0.5. For start 0, end 4 and point 3 the control is 4, and
// GetPoint gives 0 + 2 + 1 = 3.
Vec3 ZVBezierTools::GetTangentPoint(Vec3 start, Vec3 end, Vec3 point) {
  return 2 * point - (start + end) / 2;
}

ZVBezierTools::Points ZVBezierTools::CalculControlVector3(const Points& points, float smooth) {
  const auto share = [](float first, float second) {
    // Two lengths of zero, from repeated points, would otherwise divide by zero.
    return first + second > 0 ? first / (first + second) : 0.5f;
  };
  const Vec3 before = (points[0] + points[1]) / 2, middle = (points[1] + points[2]) / 2,
             after = (points[2] + points[3]) / 2;
  const float first = Vec3::distance(points[0], points[1]),
              second = Vec3::distance(points[1], points[2]),
              third = Vec3::distance(points[2], points[3]);
  // Each foot splits the line between two midpoints in the ratio of the adjoining lengths. The
  // next window finds the same foot, so the controls on both sides of a point lie on one line and
  // the pieces join without a kink. A smooth of 0 puts the controls on the points and gives
  // straight pieces.
  const Vec3 firstFoot = before + (middle - before) * share(first, second);
  const Vec3 secondFoot = middle + (after - middle) * share(second, third);
  return {points[1], points[1] + (middle - firstFoot) * smooth,
          points[2] + (middle - secondFoot) * smooth, points[2]};
}

// By forward differences.
ZVBezierTools::Points ZVBezierTools::Curve4(const Points& points, int numSteps) {
  if (points.size() != 4) return {};
  const float t = 1.0f / static_cast<float>(numSteps + 1), t2 = t * t, t3 = t2 * t;
  const Vec3 a = points[0] - 2 * points[1] + points[2];
  const Vec3 b = 3 * (points[1] - points[2]) - points[0] + points[3];
  Vec3 first = 3 * t * (points[1] - points[0]) + 3 * t2 * a + t3 * b;
  Vec3 second = 6 * t2 * a + 6 * t3 * b;
  const Vec3 third = 6 * t3 * b;
  Points curve;
  Vec3 point = points[0];
  for (int i = 0; i < numSteps; ++i) {
    point += first;
    first += second;
    second += third;
    curve.push_back(point);
  }
  // The exact end, free of the rounding that the additions gather. With 3 steps the result is the
  // points at 0.25, 0.5 and 0.75 and this one; the start is left out.
  curve.push_back(points[3]);
  return curve;
}

ZVBezierTools::Points ZVBezierTools::GetPolyline(const Points& points, float smooth, int numSteps,
                                                 bool isLoop, bool isOpen) {
  if (points.empty()) return {};
  const int count = static_cast<int>(points.size());
  // Gives each end a neighbour. In a loop A, B, C become C, A, B, C, A, B, and the closing piece
  // uses B, C, A, B; otherwise an end point stands in as its own neighbour.
  Points extended{isLoop ? points.back() : points.front()};
  extended.insert(extended.end(), points.begin(), points.end());
  if (!isLoop) extended.push_back(points.back());
  extended.push_back(points.front());
  extended.push_back(isLoop ? points[std::min(1, count - 1)] : points.front());

  Points line{points.front()};
  for (int i = 0; i < (isOpen ? count - 1 : count); ++i) {
    const auto window = extended.begin() + i;
    const Points piece = Curve4(CalculControlVector3(Points(window, window + 4), smooth), numSteps);
    line.insert(line.end(), piece.begin(), piece.end());
  }
  return line;
}

}  // namespace ZVTools
