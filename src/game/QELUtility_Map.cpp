// The map's cells and the places in the world that they stand for. Battles repeat these numbers, so
// all of it is single precision.
#include "game/QELUtility.h"
#include "game/map/GridLine.h"

namespace {

// Edge length of a cell in the world, and the row length that the one-number form of a cell
// depends on.
struct Cells {
  float size;
  int row;  // cells in a row
};

// Avatars use the finer grid, SubTileCount cells to a tile along a row; other objects use whole
// tiles.
Cells cellsOf(ObjectType ot) {
  if (ot == OT_Avatar) {
    return {QELUtility::SubTileSize, QELUtility::MapWidth * QELUtility::SubTileCount};
  }
  return {QELUtility::TileSize, QELUtility::MapWidth};
}

// Cells left of the map or above it have negative numbers. An exact multiple of the cell's size out
// there counts one cell further than it lies; stored places rely on that.
int cellAt(float distance, float size) {
  // Cutting towards zero alone would put -0.5 into cell 0. With size 1, the shift makes it -1.5
  // and so cell -1.
  return num::toInt((distance < 0 ? distance - size : distance) / size);
}

}  // namespace

// Row numbers grow as z falls, hence the reversed difference for y.
MapPos QELUtility::WorldPosToMapPos(Vec3 pos, ObjectType ot) {
  const float size = cellsOf(ot).size;
  return {cellAt(pos.x + HalfMapWidth, size), cellAt(HalfMapHeight - pos.z, size)};
}

// Returns the middle of the cell, so going to a cell and back does not restore the exact place.
Vec3 QELUtility::MapPosToWorldPos(const MapPos& cell, ObjectType ot) {
  const float size = cellsOf(ot).size;
  return {LeftTop.x + size / 2 + size * cell.x, LeftTop.y, LeftTop.z - (size / 2 + size * cell.y)};
}

// x must lie within the row: x = -1 in row 1 gives the same number as the last cell of row 0. The
// way back needs the same object type, since the row lengths differ.
int QELUtility::TwoDimenToOneDimen(const MapPos& cell, ObjectType ot) {
  return cell.x + cell.y * cellsOf(ot).row;
}

MapPos QELUtility::OneDimenToTwoDimen(int pos, ObjectType ot) {
  const int row = cellsOf(ot).row;
  return {pos % row, pos / row};
}

int QELUtility::WorldPosToOneDimen(Vec3 pos, ObjectType ty) {
  return TwoDimenToOneDimen(WorldPosToMapPos(pos, ty), ty);
}

Vec3 QELUtility::OneDimenToWorldPos(int lefttop, ObjectType ty) {
  return MapPosToWorldPos(OneDimenToTwoDimen(lefttop, ty), ty);
}

// The division cuts towards zero, so this holds for cells that are not negative.
MapPos QELUtility::ConvertMicroToMacro(const MapPos& cell) {
  return {cell.x / SubTileCount, cell.y / SubTileCount};
}

// x is the outer loop, so the cells come column by column.
std::vector<MapPos> QELUtility::ConvertMacroToMicro(const MapPos& cell) {
  std::vector<MapPos> cells;
  for (int i = 0; i < SubTileCount; ++i) {
    for (int j = 0; j < SubTileCount; ++j) {
      cells.push_back({cell.x * SubTileCount + i, cell.y * SubTileCount + j});
    }
  }
  return cells;
}

std::vector<MapPos> QELUtility::ConvertMacroCenterToMicro(const MapPos& cell) {
  return {{cell.x * SubTileCount + 1, cell.y * SubTileCount + 1}};
}

// Counts a tile as one world unit and returns the middle of the area: width 1 adds 0.5, width 3
// adds 1.5.
Vec3 QELUtility::LeftTopToBuildingPos(const MapPos& leftTop, int width, int height) {
  return {LeftTop.x + (width - 1) * 0.5f + 0.5f + leftTop.x, LeftTop.y,
          LeftTop.z - ((height - 1) * 0.5f + 0.5f + leftTop.y)};
}

Vec3 QELUtility::LeftTopToBuildingPos(const MapRect& rect) {
  return LeftTopToBuildingPos(rect.leftTop, rect.width, rect.height);
}

// A difference has no origin, and y keeps its sign here, unlike in MapPosToWorldPos.
Vec3 QELUtility::DeltaMapPosToWorldPos(const MapPos& delta) {
  return {static_cast<float>(delta.x), 0, static_cast<float>(delta.y)};
}

// The square of the distance, without height: 3 across and 4 along give 25. Compare it with
// squared ranges.
float QELUtility::Distance(Vec3 a, Vec3 b) {
  return (a.x - b.x) * (a.x - b.x) + (a.z - b.z) * (a.z - b.z);
}

// Counts steps along the axes, so diagonal neighbours are 2 apart.
int QELUtility::Distance(const MapPos& a, const MapPos& b) {
  return std::abs(a.x - b.x) + std::abs(a.y - b.y);
}

// A negative range becomes 0 first, since squaring would turn it into a real reach.
bool QELUtility::InAttackRange(Vec3 a, Vec3 b, float range) {
  const float reach = range > 0 ? range : 0;
  return Distance(a, b) <= reach * reach;
}

bool QELUtility::InAttackRange(Vec3 a, Vec3 b, float range, float forbidRange) {
  const float distance = Distance(a, b);
  return distance <= range * range && distance >= forbidRange * forbidRange;
}

// Stops minDs short of the end: with length 10 and minDs 4 it goes 0.6 of the way. Being near
// enough already returns start, which also keeps a zero length out of the division when minDs is
// not negative.
Vec3 QELUtility::GetNearestPos(Vec3 start, Vec3 end, float minDs) {
  const Vec3 way = end - start;
  const float length = way.length();
  return minDs >= length ? start : start + way * ((length - minDs) / length);
}

std::vector<MapPos> QELUtility::Bresenham_SuperCover(const MapPos& start, const MapPos& end) {
  std::vector<MapPos> cells;
  wholeLine(start, end, [&](const MapPos& cell) {
    cells.push_back(cell);
    return true;
  });
  return cells;
}
