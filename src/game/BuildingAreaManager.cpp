/*
 * Describes the component that deals with which map cells are taken, with buildingArea as its
 * part. Questions about a cell come back as a bool, and separate update calls exist for the
 * general, build, battle and pet battle graphs.
 */
#include "game/BuildingAreaManager.h"

DESCRIBE_ENUM(TileState) { MEMBERS(UNOCCUPIED, OCCUPANCY); }

DESCRIBE(BuildingAreaManager, Component) { PARTS(buildingArea); }

Ref<BuildingAreaManager> BuildingAreaManager::instance() { NOT_BUILT(); }

bool BuildingAreaManager::IsOccupancy(const MapPos& /*cell*/) const { NOT_BUILT(); }

bool BuildingAreaManager::IsPetOccupancy(const MapPos& /*cell*/) const { NOT_BUILT(); }

// Takes the map to look in as an argument, where IsOccupancy and IsPetOccupancy take just the
// cell.
bool BuildingAreaManager::IsAreaOccupancy(const AreaMap& /*map*/, const MapPos& /*cell*/) {
  NOT_BUILT();
}

void BuildingAreaManager::UpdateGraph() { NOT_BUILT(); }

// The map comes in by non-const reference, so it is the caller's own map that can change.
void BuildingAreaManager::UpdateGraph(const std::vector<Ref<QELBuilding>>& /*buildings*/,
                                      AreaMap& /*map*/, bool /*draw*/) {
  NOT_BUILT();
}

void BuildingAreaManager::UpdateGraphBuild() { NOT_BUILT(); }

void BuildingAreaManager::UpdateGraphBattle() { NOT_BUILT(); }

void BuildingAreaManager::AnimGraphBattle() { NOT_BUILT(); }

void BuildingAreaManager::UpdateGraphPetBattle(bool /*show*/) { NOT_BUILT(); }

void BuildingAreaManager::ClearAreaMap(AreaMap& /*map*/) { NOT_BUILT(); }

void BuildingAreaManager::Clear() { NOT_BUILT(); }

void BuildingAreaManager::onWake() { NOT_BUILT(); }
