/*
 * Describes MapManager as a component without parts. Its interface works in MapPos for one place
 * and MapRect for an area, and the two border checks are overloaded for both. IsBuildOutOfMap
 * accepts the corner as a MapPos or as an int, or else a building in place of corner and size, so
 * the type of the first argument decides which overload runs.
 */
#include "game/MapManager.h"

DESCRIBE(MapManager, Component) {}

MapManager* MapManager::instance() { NOT_BUILT(); }

void MapManager::onWake() { NOT_BUILT(); }

void MapManager::Clear() { NOT_BUILT(); }

void MapManager::UpdateGraph(QELBuilding* /*building*/, const MapRect& /*rect*/,
                             bool /*newOperate*/) {
  NOT_BUILT();
}

Ref<QELBuilding> MapManager::GetBuilding(const MapPos& /*pos*/) const { NOT_BUILT(); }

bool MapManager::IsOccupancy(const MapRect& /*rect*/) const { NOT_BUILT(); }

MapPos MapManager::FindEmptyPos(const MapPos& /*pos*/, int /*width*/, int /*height*/) const {
  NOT_BUILT();
}

bool MapManager::CheckBuildingBorder(const MapRect& /*rect*/) const { NOT_BUILT(); }

bool MapManager::CheckBuildingBorder(const MapPos& /*pos*/) const { NOT_BUILT(); }

bool MapManager::CheckMapBorder(const MapRect& /*rect*/) { NOT_BUILT(); }

bool MapManager::CheckMapBorder(const MapPos& /*pos*/) { NOT_BUILT(); }

bool MapManager::IsBuildOutOfMap(const MapPos& /*leftTop*/, int /*width*/, int /*height*/) {
  NOT_BUILT();
}

bool MapManager::IsBuildOutOfMap(int /*leftTop*/, int /*width*/, int /*height*/) { NOT_BUILT(); }

bool MapManager::IsBuildOutOfMap(QELBuilding* /*building*/) { NOT_BUILT(); }
