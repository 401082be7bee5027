// Places, directions and boxes in the world: x right, y up, z forward. A turn of +90 degrees about
// y takes z to x, a positive pitch lowers the nose. Vectors are equal only when all numbers are.
#pragma once

#include "engine/reflect/Described.h"

struct Vec2 {
  float x = 0, y = 0;

  friend Vec2 operator+(Vec2 a, Vec2 b) { return {a.x + b.x, a.y + b.y}; }
  friend Vec2 operator-(Vec2 a, Vec2 b) { return {a.x - b.x, a.y - b.y}; }
  friend Vec2 operator*(Vec2 a, float s) { return {a.x * s, a.y * s}; }
  friend Vec2 operator/(Vec2 a, float s) { return {a.x / s, a.y / s}; }
  Vec2& operator+=(Vec2 b) { return *this = *this + b; }
  Vec2& operator-=(Vec2 b) { return *this = *this - b; }
  float length() const;
  bool operator==(const Vec2&) const = default;
  DESCRIBED(Vec2)
};

struct Vec3 {
  float x = 0, y = 0, z = 0;

  Vec3() = default;
  Vec3(float x, float y, float z = 0) : x(x), y(y), z(z) {}
  Vec3(Vec2 v) : x(v.x), y(v.y) {}
  Vec2 xy() const { return {x, y}; }

  static Vec3 forward() { return {0, 0, 1}; }
  static Vec3 up() { return {0, 1, 0}; }
  static Vec3 right() { return {1, 0, 0}; }
  static Vec3 one() { return {1, 1, 1}; }

  friend Vec3 operator+(Vec3 a, Vec3 b) { return {a.x + b.x, a.y + b.y, a.z + b.z}; }
  friend Vec3 operator-(Vec3 a, Vec3 b) { return {a.x - b.x, a.y - b.y, a.z - b.z}; }
  friend Vec3 operator-(Vec3 a) { return {-a.x, -a.y, -a.z}; }
  friend Vec3 operator*(Vec3 a, float s) { return {a.x * s, a.y * s, a.z * s}; }
  friend Vec3 operator*(float s, Vec3 a) { return a * s; }
  friend Vec3 operator/(Vec3 a, float s) { return {a.x / s, a.y / s, a.z / s}; }
  Vec3& operator+=(Vec3 b) { return *this = *this + b; }
  Vec3& operator-=(Vec3 b) { return *this = *this - b; }
  Vec3& operator*=(float s) { return *this = *this * s; }
  bool operator==(const Vec3&) const = default;

  float length() const;
  float lengthSquared() const { return x * x + y * y + z * z; }
  Vec3 unit() const;  // zero stays zero
  static float dot(Vec3 a, Vec3 b) { return a.x * b.x + a.y * b.y + a.z * b.z; }
  static Vec3 cross(Vec3 a, Vec3 b);
  static Vec3 scaled(Vec3 a, Vec3 b) { return {a.x * b.x, a.y * b.y, a.z * b.z}; }
  static float distance(Vec3 a, Vec3 b) { return (a - b).length(); }
  static float angle(Vec3 a, Vec3 b);             // degrees, 0 to 180
  static Vec3 lerp(Vec3 from, Vec3 to, float t);  // t is held to 0..1
  DESCRIBED(Vec3)
};

struct Quat {
  float x = 0, y = 0, z = 0, w = 1;

  // Degrees about x, y and z: roll first, then pitch, then yaw.
  static Quat euler(Vec3 degrees);
  static Quat axis(Vec3 axis, float degrees);
  static Quat look(Vec3 forward, Vec3 up = Vec3::up());
  Vec3 euler() const;  // each angle from 0 to below 360
  Quat inverse() const;
  // The all-zero quaternion counts as no rotation.
  friend Quat operator*(Quat a, Quat b);
  friend Vec3 operator*(Quat q, Vec3 v);
  bool operator==(const Quat&) const = default;
  DESCRIBED(Quat)
};

// Turns from one angle to another by the shorter way; t is held to 0..1.
float lerpAngle(float from, float to, float t);

struct Mat4 {
  float m[4][4] = {{1, 0, 0, 0}, {0, 1, 0, 0}, {0, 0, 1, 0}, {0, 0, 0, 1}};  // m[row][column]

  static Mat4 pose(Vec3 position, Quat rotation, Vec3 scale);
  Mat4 inverse() const;  // of a matrix without an inverse: all zero
  Vec3 point(Vec3 p) const { return direction(p) + Vec3(m[0][3], m[1][3], m[2][3]); }
  Vec3 direction(Vec3 d) const {
    return {m[0][0] * d.x + m[0][1] * d.y + m[0][2] * d.z,
            m[1][0] * d.x + m[1][1] * d.y + m[1][2] * d.z,
            m[2][0] * d.x + m[2][1] * d.y + m[2][2] * d.z};
  }
  friend Mat4 operator*(const Mat4& a, const Mat4& b);
  DESCRIBED(Mat4)
};

struct Rect {
  float x = 0, y = 0, width = 0, height = 0;

  float right() const { return x + width; }
  float top() const { return y + height; }
  Vec2 center() const { return {x + width / 2, y + height / 2}; }
  bool contains(Vec2 p) const { return p.x >= x && p.x < right() && p.y >= y && p.y < top(); }
  bool operator==(const Rect&) const = default;
  DESCRIBED(Rect)
};

// A box along the axes. It starts without content and grows by what it is given.
struct Bounds {
  Vec3 min, max;
  bool empty = true;

  static Bounds around(Vec3 center, Vec3 size) {
    return {center - size / 2, center + size / 2, false};
  }
  Vec3 center() const { return (min + max) / 2; }
  Vec3 size() const { return max - min; }
  void add(Vec3 p);
  void add(const Bounds& other);
  bool contains(Vec3 p) const;
  DESCRIBED(Bounds)
};

struct Ray {
  Vec3 origin, direction;
  DESCRIBED(Ray)
};

struct Plane {
  Vec3 normal{0, 1, 0};
  float distance = 0;  // dot(normal, p) + distance is 0 on the plane

  static Plane through(Vec3 point, Vec3 normal) { return {normal, -Vec3::dot(normal, point)}; }
  // How far along the ray the plane is met; false when it is not.
  bool hit(const Ray& ray, float& along) const;
  DESCRIBED(Plane)
};
