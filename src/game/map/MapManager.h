// The grid of 44 by 44 cells on which a base is built: which building covers which cell, what may
// be built where, and the nearest free place. Buildings write themselves in and out. Units walk on
// a finer grid (AStarPathMicro).
#pragma once

#include "engine/object/Component.h"
#include "game/map/MapPos.h"

class QELBuilding;

class MapManager : public Component {
 public:
  static constexpr int MAP_SIZE = 44;
  static constexpr int SEARCH_RANGE_MAX = 20;
  using BuildingMap = std::array<std::array<Ref<QELBuilding>, MAP_SIZE>, MAP_SIZE>;  // [x][y]

  static Ref<MapManager> instance();  // none without a log line

  void onWake() override;
  void Clear();
  void UpdateGraph(QELBuilding* building, const MapRect& rect, bool newOperate);  // false: out
  const BuildingMap& arrayMap() const { return mArrayMap; }
  Ref<QELBuilding> GetBuilding(const MapPos& pos) const;

  bool IsOccupancy(const MapRect& rect) const;  // also where nothing may be built
  // Where a rectangle of that size can have its left-top cell; (-100, -100) when nowhere.
  MapPos FindEmptyPos(const MapPos& pos, int width, int height) const;

  // Buildings keep away from the edge of the map.
  bool CheckBuildingBorder(const MapRect& rect) const;
  bool CheckBuildingBorder(const MapPos& pos) const;
  static bool CheckMapBorder(const MapRect& rect);
  static bool CheckMapBorder(const MapPos& pos);
  static bool IsBuildOutOfMap(const MapPos& leftTop, int width, int height);
  static bool IsBuildOutOfMap(int leftTop, int width, int height);  // the number of the cell
  static bool IsBuildOutOfMap(QELBuilding* building);

 private:
  BuildingMap mArrayMap;
  int mWidthDiff = 1, mHeightDiff = 1;  // width of the edge
  DESCRIBED(MapManager)
};
