// A cell of the map and a rectangle of cells, for the grid of buildings as for that of units. Both
// are plain values: who moves a rectangle moves no other one.
#pragma once

struct MapPos {
  int x = 0, y = 0;  // column to the right, row down the map

  static MapPos Null() { return {-1, -1}; }
  static bool IsNullOrEmpty(const MapPos& pos) { return pos.IsNull(); }
  bool IsNull() const { return *this == Null(); }
  bool Equals(int otherX, int otherY) const { return x == otherX && y == otherY; }

  friend MapPos operator+(const MapPos& a, const MapPos& b) { return {a.x + b.x, a.y + b.y}; }
  friend MapPos operator-(const MapPos& a, const MapPos& b) { return {a.x - b.x, a.y - b.y}; }
  bool operator==(const MapPos&) const = default;
  DESCRIBED(MapPos)
};

template <>
struct std::hash<MapPos> {
  std::size_t operator()(const MapPos& pos) const { return pos.x + pos.y * 44; }
};

struct MapRect {
  MapPos leftTop;
  int width = 0, height = 0;

  bool Contain(const MapPos& pos) const {
    return pos.x >= leftTop.x && pos.x < leftTop.x + width && pos.y >= leftTop.y &&
           pos.y < leftTop.y + height;
  }
  bool Overlap(const MapRect& rc) const {
    return leftTop.x < rc.leftTop.x + rc.width && rc.leftTop.x < leftTop.x + width &&
           leftTop.y < rc.leftTop.y + rc.height && rc.leftTop.y < leftTop.y + height;
  }
  DESCRIBED(MapRect)
};
