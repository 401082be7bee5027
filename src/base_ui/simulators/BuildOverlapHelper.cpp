/*
 * Keeps a grid with the id of whatever occupies each cell, so that a second claim on a cell shows
 * up as a failed call. InitMapFlags or ClearMapFlags has to run first to give the grid its size.
 * Buildings and heroes share the grid, the heroes with ids shifted by heroUid.
 */
#include "base_ui/simulators/BuildOverlapHelper.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/buildings/BuildingData.h"
#include "game/buildings/QELBuilding.h"
#include "game/map/MapManager.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "heroes/data/HeroData.h"

namespace ZVTools {

DESCRIBE(BuildOverlapHelper) {}

static constexpr int size = MapManager::MAP_SIZE, freeCell = -1;

void BuildOverlapHelper::InitMapFlags() {
  ClearMapFlags();
  for (const Ref<QELBuilding>& building : ownCity()->GetBuildingList()) {
    if (building->objectID == BID_RallyPoint) continue;
    const MapRect& rect = building->BuildingRect();
    // The result is not used here: where two buildings overlap, the earlier one in the list keeps
    // the shared cells.
    SetBuildFlags(building->uID, rect.leftTop, rect.width, rect.height);
  }
  for (const auto& [id, hero] : player().heroDict) SetHeroFlags(id, hero->defencePos);
}

void BuildOverlapHelper::ClearMapFlags() { mMapFlags.assign(size * size, freeCell); }

bool BuildOverlapHelper::SetBuildFlags(int uid, const MapPos& mPos, int width, int height) {
  if (mMapFlags.empty()) {
    Log::error("No Map flags array!");
    return false;
  }
  // The whole rectangle must fit on the map; if it doesn't, no cell is marked.
  if (mPos.x < 0 || mPos.y < 0 || mPos.x + width > size || mPos.y + height > size) return false;
  for (int x = mPos.x; x < mPos.x + width; ++x) {
    for (int y = mPos.y; y < mPos.y + height; ++y) {
      int& cell = mMapFlags[std::size_t(x + y * size)];
      // A cell that holds the same uid counts as taken too, so clear a building's old flags before
      // setting it anew.
      if (cell != freeCell) return false;
      cell = uid;
    }
  }
  return true;
}

bool BuildOverlapHelper::SetBuildFlags(int uid, int pos, int width, int height) {
  // The position is a single number here and is turned into a cell by the rules for buildings.
  return SetBuildFlags(uid, QELUtility::OneDimenToTwoDimen(pos, OT_Building), width, height);
}

bool BuildOverlapHelper::SetBuildFlags(const std::shared_ptr<ObjectData>& dt) {
  const auto building = std::dynamic_pointer_cast<BuildingData>(dt);
  if (!building) return false;
  const MapRect& rect = building->BuildRect;
  return SetBuildFlags(building->uniqueID, rect.leftTop, rect.width, rect.height);
}

bool BuildOverlapHelper::SetHeroFlags(int hero, int pos) {
  // A position of -1 means the hero has no place on the map and gives false. Others take 2x2
  // cells; hero 7 is marked as 50007.
  return pos != -1 && SetBuildFlags(heroUid + hero, pos, 2, 2);
}

bool BuildOverlapHelper::ClearBuildFlag(int uid) {
  if (mMapFlags.empty()) {
    Log::error("No Map flags array!");
    return false;
  }
  // Finds the cells by uid and not by place, so it also removes the marks of a placement that
  // failed halfway. It returns true even if no cell held the uid.
  std::ranges::replace(mMapFlags, uid, freeCell);
  return true;
}

bool BuildOverlapHelper::ClearHeroFlags(int hero) { return ClearBuildFlag(heroUid + hero); }

}  // namespace ZVTools
