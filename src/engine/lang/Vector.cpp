/*
 * Does the arithmetic of vectors, rotations, matrices and simple shapes. Rotations are built from
 * half angles in Quat::axis(), which euler() combines, or from three axes in look(); the product
 * with a vector applies them, and Mat4::pose() uses that to fill its columns. Lengths near zero
 * and all-zero quaternions get results of their own, so that no division by zero spreads through
 * later sums. Nothing is normalized on the way: turning a vector and inverting expect quaternions
 * of length 1.
 */
#include "engine/lang/Vector.h"

#include <algorithm>
#include <cmath>

#include "engine/lang/Number.h"

float Vec2::length() const { return std::sqrt(x * x + y * y); }
float Vec3::length() const { return std::sqrt(lengthSquared()); }

Vec3 Vec3::unit() const {
  const float size = length();
  return size > 1e-5f ? *this / size : Vec3();
}

Vec3 Vec3::cross(Vec3 a, Vec3 b) {
  return {a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x};
}

float Vec3::angle(Vec3 a, Vec3 b) {
  const float sizes = std::sqrt(a.lengthSquared() * b.lengthSquared());
  // Rounding can push the cosine slightly past 1, where acos has no value, hence the clamp. A
  // vector without length gives 0.
  return sizes < 1e-15f ? 0
                        : num::acos(num::clamp(dot(a, b) / sizes, -1.0f, 1.0f)) * num::toDegrees;
}

Vec3 Vec3::lerp(Vec3 from, Vec3 to, float t) {
  return from + (to - from) * num::clamp(t, 0.0f, 1.0f);
}

Quat Quat::axis(Vec3 axis, float degrees) {
  const float half = degrees * num::toRadians / 2;
  const Vec3 v = axis.unit() * num::sin(half);
  return {v.x, v.y, v.z, num::cos(half)};
}

Quat Quat::euler(Vec3 degrees) {
  // A product applies its right factor first, so roll stands last.
  return axis(Vec3::up(), degrees.y) * axis(Vec3::right(), degrees.x) *
         axis(Vec3::forward(), degrees.z);
}

Quat Quat::look(Vec3 forward, Vec3 up) {
  const Vec3 z = forward.unit();
  if (z == Vec3()) return {};
  Vec3 x = Vec3::cross(up, z).unit();
  // `up` and the view are parallel here and span no plane, so the forward axis stands in for `up`.
  // If the view lies along that axis too, the next line takes plain right.
  if (x == Vec3()) x = Vec3::cross(Vec3::forward(), z).unit();  // looking straight up or down
  if (x == Vec3()) x = Vec3::right();
  const Vec3 y = Vec3::cross(z, x);
  const float trace = x.x + y.y + z.z;
  // The trace plus 1 is four times w squared. If it is small, dividing by w would be inexact or
  // impossible, so the cases below start from the largest of x, y and z. Looking straight back has
  // trace -1 and gives y = 1, w = 0.
  if (trace > 0) {
    const float s = std::sqrt(trace + 1) * 2;
    return {(y.z - z.y) / s, (z.x - x.z) / s, (x.y - y.x) / s, s / 4};
  }
  if (x.x > y.y && x.x > z.z) {
    const float s = std::sqrt(1 + x.x - y.y - z.z) * 2;
    return {s / 4, (y.x + x.y) / s, (z.x + x.z) / s, (y.z - z.y) / s};
  }
  if (y.y > z.z) {
    const float s = std::sqrt(1 + y.y - x.x - z.z) * 2;
    return {(y.x + x.y) / s, s / 4, (z.y + y.z) / s, (z.x - x.z) / s};
  }
  const float s = std::sqrt(1 + z.z - x.x - y.y) * 2;
  return {(z.x + x.z) / s, (z.y + y.z) / s, s / 4, (x.y - y.x) / s};
}

Vec3 Quat::euler() const {
  const Vec3 forward = *this * Vec3::forward(), right = *this * Vec3::right(),
             up = *this * Vec3::up();
  const float pitch =
      num::atan2(-forward.y, std::sqrt(forward.x * forward.x + forward.z * forward.z));
  Vec3 angles;
  if (std::fabs(forward.y) > 0.99999f) {  // looking straight up or down: yaw holds the whole turn
    // Yaw and roll turn about the same line here, and `forward` has hardly any level part left, so
    // the yaw is read from `right`.
    angles = {pitch, num::atan2(-right.z, right.x), 0};
  } else {
    // Pitch shortens right.y and up.y by the same factor, which cancels in atan2.
    angles = {pitch, num::atan2(forward.x, forward.z), num::atan2(right.y, up.y)};
  }
  const auto turn = [](float radians) {
    const float degrees = radians * num::toDegrees;
    const float positive = degrees < 0 ? degrees + 360 : degrees;
    return positive < 360 ? positive : 0;  // the sum may have been rounded up
  };
  return {turn(angles.x), turn(angles.y), turn(angles.z)};
}

namespace {
// Without this, a zero quaternion would turn every product it enters into zero.
Quat counted(Quat q) { return q == Quat{0, 0, 0, 0} ? Quat() : q; }
}  // namespace

Quat Quat::inverse() const {
  const Quat q = counted(*this);
  // Flipping the axis inverts a quaternion of length 1 only.
  return {-q.x, -q.y, -q.z, q.w};
}

Quat operator*(Quat p, Quat q) {
  const Quat a = counted(p), b = counted(q);
  return {
      a.w * b.x + a.x * b.w + a.y * b.z - a.z * b.y, a.w * b.y + a.y * b.w + a.z * b.x - a.x * b.z,
      a.w * b.z + a.z * b.w + a.x * b.y - a.y * b.x, a.w * b.w - a.x * b.x - a.y * b.y - a.z * b.z};
}

// A shorter form of q * v * inverse(q) for length 1. For 90 degrees about y and v = z, t is
// (1.414, 0, 0), and the sum z + x - z is x.
Vec3 operator*(Quat rotation, Vec3 v) {
  const Quat q = counted(rotation);
  const Vec3 u{q.x, q.y, q.z};
  const Vec3 t = Vec3::cross(u, v) * 2;
  return v + t * q.w + Vec3::cross(u, t);
}

float lerpAngle(float from, float to, float t) {
  // From 350 to 10 the difference of -340 becomes +20, so the result runs up to 370: it is not
  // brought back below 360. A half turn always goes upwards.
  float turn = std::fmod(to - from, 360.0f);
  if (turn < 0) turn += 360;
  if (turn > 180) turn -= 360;
  return from + turn * num::clamp(t, 0.0f, 1.0f);
}

Mat4 Mat4::pose(Vec3 position, Quat rotation, Vec3 scale) {
  // The columns are the turned and scaled axes, so a point is scaled first, then turned, then
  // moved.
  const Vec3 x = rotation * Vec3::right() * scale.x, y = rotation * Vec3::up() * scale.y,
             z = rotation * Vec3::forward() * scale.z;
  return {{{x.x, y.x, z.x, position.x},
           {x.y, y.y, z.y, position.y},
           {x.z, y.z, z.z, position.z},
           {0, 0, 0, 1}}};
}

// The product applies b first and then a, as point() multiplies from the left.
Mat4 operator*(const Mat4& a, const Mat4& b) {
  Mat4 product;
  for (int i = 0; i < 4; ++i) {
    for (int j = 0; j < 4; ++j) {
      product.m[i][j] = 0;
      for (int k = 0; k < 4; ++k) product.m[i][j] += a.m[i][k] * b.m[k][j];
    }
  }
  return product;
}

Mat4 Mat4::inverse() const {
  // Elimination on [this | identity], with the largest pivot of each column.
  double rows[4][8] = {};
  for (int i = 0; i < 4; ++i) {
    for (int j = 0; j < 4; ++j) rows[i][j] = m[i][j];
    rows[i][4 + i] = 1;
  }
  Mat4 inverted{{{0, 0, 0, 0}, {0, 0, 0, 0}, {0, 0, 0, 0}, {0, 0, 0, 0}}};
  for (int column = 0; column < 4; ++column) {
    int pivot = column;
    for (int i = column + 1; i < 4; ++i) {
      if (std::fabs(rows[i][column]) > std::fabs(rows[pivot][column])) pivot = i;
    }
    // No pivot means no inverse. `inverted` is still all zero, as it is filled only at the end.
    if (rows[pivot][column] == 0) return inverted;
    std::swap(rows[pivot], rows[column]);
    const double scale = rows[column][column];
    for (double& value : rows[column]) value /= scale;
    for (int i = 0; i < 4; ++i) {
      // Copied before the loop, which overwrites this very element with 0.
      const double factor = rows[i][column];
      for (int j = 0; i != column && j < 8; ++j) rows[i][j] -= factor * rows[column][j];
    }
  }
  for (int i = 0; i < 4; ++i) {
    for (int j = 0; j < 4; ++j) inverted.m[i][j] = static_cast<float>(rows[i][4 + j]);
  }
  return inverted;
}

void Bounds::add(Vec3 p) {
  // The first point becomes both corners; otherwise the zeros in `min` and `max` would pull the
  // box to the origin.
  if (empty) {
    *this = {p, p, false};
    return;
  }
  min = {std::min(min.x, p.x), std::min(min.y, p.y), std::min(min.z, p.z)};
  max = {std::max(max.x, p.x), std::max(max.y, p.y), std::max(max.z, p.z)};
}

void Bounds::add(const Bounds& other) {
  if (other.empty) return;
  add(other.min);
  add(other.max);
}

bool Bounds::contains(Vec3 p) const {
  return !empty && p.x >= min.x && p.y >= min.y && p.z >= min.z && p.x <= max.x && p.y <= max.y &&
         p.z <= max.z;
}

bool Plane::hit(const Ray& ray, float& along) const {
  const float slope = Vec3::dot(ray.direction, normal);
  if (std::fabs(slope) < 1e-6f) return false;
  // Solves dot(normal, origin + along * direction) + distance = 0. From height 5 straight down to
  // y = 0 the slope is -1 and `along` 5. It counts in lengths of `direction`, and is written even
  // if the plane lies behind and the answer is false.
  along = -(Vec3::dot(ray.origin, normal) + distance) / slope;
  return along > 0;
}
