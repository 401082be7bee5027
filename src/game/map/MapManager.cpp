/*
 * Keeps, for each cell of the base, a reference to the building on it. UpdateGraph writes a
 * rectangle in or out, and IsOccupancy and FindEmptyPos read the grid to tell where something
 * fits. Two limits apply: the map itself, which guards the array, and a narrower one for
 * buildings, which leaves the edge free.
 */
#include "game/map/MapManager.h"

#include "core/logs/ZVGdb.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"

DESCRIBE(MapManager, Component) {}

Ref<MapManager> MapManager::instance() {
  if (!*live<MapManager>) ZVTools::ZVGdb::E("No MapManager in the scene!");
  return *live<MapManager>;
}

void MapManager::onWake() { *live<MapManager> = this; }

void MapManager::Clear() { mArrayMap = {}; }

void MapManager::UpdateGraph(QELBuilding* building, const MapRect& rect, bool newOperate) {
  // All or nothing: a rectangle that is partly outside changes no cell.
  if (!CheckMapBorder(rect)) {
    Log::error("{} is out of border in Map Manager!", enumText(building->objectID));
    return;
  }
  for (int x = rect.leftTop.x; x < rect.leftTop.x + rect.width; ++x) {
    for (int y = rect.leftTop.y; y < rect.leftTop.y + rect.height; ++y) {
      // Writing out empties the cells whichever building they hold, so the rectangle must be the
      // one that was written in.
      mArrayMap[x][y] = newOperate ? building : nullptr;
    }
  }
}

Ref<QELBuilding> MapManager::GetBuilding(const MapPos& pos) const {
  return CheckMapBorder(pos) ? mArrayMap[pos.x][pos.y] : nullptr;
}

bool MapManager::IsOccupancy(const MapRect& rect) const {
  if (!CheckBuildingBorder(rect)) return true;
  for (int x = rect.leftTop.x; x < rect.leftTop.x + rect.width; ++x) {
    for (int y = rect.leftTop.y; y < rect.leftTop.y + rect.height; ++y) {
      if (mArrayMap[x][y]) return true;
    }
  }
  return false;
}

// Ring by ring outwards. In a ring the smaller x comes first, then the smaller y.
MapPos MapManager::FindEmptyPos(const MapPos& pos, int width, int height) const {
  for (int radius = 0; radius < SEARCH_RANGE_MAX; ++radius) {
    for (int x = -radius; x <= radius; ++x) {
      const bool wholeColumn = std::abs(x) == radius;
      // Inner columns step from the top of the ring straight to its bottom: radius 2 tries 16
      // cells. Radius 0 counts as a whole column, since a step of 2 * radius would be 0 and never
      // end.
      for (int y = -radius; y <= radius; y += wholeColumn ? 1 : 2 * radius) {
        const MapPos leftTop = pos + MapPos{x, y};
        if (!IsOccupancy({leftTop, width, height})) return leftTop;
      }
    }
  }
  return {-100, -100};
}

bool MapManager::CheckBuildingBorder(const MapRect& rect) const {
  // With an edge of 1, a building 3 cells wide may start at x 1 to 40, as 40 + 3 is 43.
  return rect.leftTop.x >= mWidthDiff && rect.leftTop.x + rect.width <= MAP_SIZE - mWidthDiff &&
         rect.leftTop.y >= mHeightDiff && rect.leftTop.y + rect.height <= MAP_SIZE - mHeightDiff;
}

bool MapManager::CheckBuildingBorder(const MapPos& pos) const {
  return CheckBuildingBorder({pos, 1, 1});
}

bool MapManager::CheckMapBorder(const MapRect& rect) {
  // The width is compared with what is left of the map instead of being added to x, so a huge
  // width cannot overflow.
  return rect.leftTop.x >= 0 && rect.width <= MAP_SIZE - rect.leftTop.x && rect.leftTop.y >= 0 &&
         rect.height <= MAP_SIZE - rect.leftTop.y;
}

bool MapManager::CheckMapBorder(const MapPos& pos) { return CheckMapBorder({pos, 1, 1}); }

bool MapManager::IsBuildOutOfMap(const MapPos& leftTop, int width, int height) {
  // The same limits as CheckBuildingBorder has with an edge of 1, but written out, because a
  // static method cannot read mWidthDiff. Change both together.
  return leftTop.x <= 0 || leftTop.x + width > MAP_SIZE - 1 || leftTop.y <= 0 ||
         leftTop.y + height > MAP_SIZE - 1;
}

bool MapManager::IsBuildOutOfMap(int leftTop, int width, int height) {
  return IsBuildOutOfMap(QELUtility::OneDimenToTwoDimen(leftTop, OT_Building), width, height);
}

bool MapManager::IsBuildOutOfMap(QELBuilding* building) {
  const MapRect& rect = building->BuildingRect();
  return IsBuildOutOfMap(rect.leftTop, rect.width, rect.height);
}
