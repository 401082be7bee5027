// Selecting, moving and turning a line of walls.
#include "base/walls_and_items/Wall.h"
#include "engine/camera/Layers.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/map/MapManager.h"
#include "game/scenes/LowLimitSceneManager.h"

namespace {

using Buildings = LowLimitSceneManager::Buildings;

bool isGround(const Node& object) { return object.layer == Layers::Ground; }

// True for an empty list. StartVolSelect has taken the old places of the line off the map, so its
// walls do not block one another there.
bool fits(const Buildings& buildings) {
  return std::ranges::none_of(buildings, [](const Ref<QELBuilding>& building) {
    return MapManager::instance()->IsOccupancy(building->BuildingRect());
  });
}

}  // namespace

// Ends the line selection, unless the press hits the object selected already or something that is
// no building. StartVolSelect leaves mSelected empty, so before a drag even a press on a wall of
// the line breaks it up and selects that wall alone.
void LowLimitSceneManager::OnPress_Vol(Node* object) {
  if (!object) return;
  const bool ground = isGround(*object);
  if (!ground && (mSelected == object || !object->get<QELBuilding>())) return;
  // Runs over a copy, so the loop holds even if a call changes the member list. It must come
  // before EndVolSelect, which empties the list.
  for (const Ref<QELBuilding>& wall : Buildings(mSelectVolList)) PutBack(*wall);
  if (ground) mSelected = nullptr;
  EndVolSelect();
  ground ? UpdateBuildingOperate() : Select(object);
}

void LowLimitSceneManager::OnRelease_Vol() {
  const Ref<Node> dragged = mSelected;
  // Nothing was dragged, or one of the walls does not fit: then the whole line stays lifted.
  if (!dragged || !fits(mSelectVolList)) return;
  for (const Ref<QELBuilding>& wall : Buildings(mSelectVolList)) {
    PutDown(*wall);
    wall->UnSelect();
  }
  EndVolSelect();
  // The line is dissolved once it stands, and the wall that was dragged remains as the single
  // selection.
  Select(dragged);
}

bool LowLimitSceneManager::OnDrag_Vol(Node* object, Vec3 point) {
  if (!object || isGround(*object)) return false;
  mSelected = object;
  const auto* dragged = object->get<QELBuilding>();
  const auto movable = [](const Ref<QELBuilding>& wall) { return wall->canMove(); };
  // The line moves as a whole or not at all: one wall that cannot move refuses the drag.
  if (!dragged || std::ranges::find(mSelectVolList, dragged) == mSelectVolList.end() ||
      !std::ranges::all_of(mSelectVolList, movable)) {
    return false;
  }
  const bool free = fits(mSelectVolList);
  const MapPos cell = QELUtility::WorldPosToMapPos(point, OT_Building);
  for (const Ref<QELBuilding>& wall : mSelectVolList) {
    wall->Move(cell - mOrginalSelectPos);
    wall->canPutDown(free);
  }
  mOrginalSelectPos = cell;
  return true;
}

void LowLimitSceneManager::SelectVolBuilding(QELBuilding* building) { SelectLine(building, false); }

void LowLimitSceneManager::SelectSameLevelVolBuilding(QELBuilding* building) {
  SelectLine(building, true);
}

void LowLimitSceneManager::SelectLine(QELBuilding* building, bool sameLevel) {
  mLastVolSelected = building;
  Buildings row, column;
  SearchVolBuilding(building, row, column);
  mSelectVolList = {building};
  // The longer arm wins, and the column if they are equal: with 3 walls in the row and 2 in the
  // column, the list holds the building and those 3. The building comes first.
  for (const Ref<QELBuilding>& wall : row.size() > column.size() ? row : column) {
    if (!sameLevel || wall->level() == building->level()) mSelectVolList.push_back(wall);
  }
  StartVolSelect();
}

// Walks from the building both ways along each axis until a cell breaks the line. With the
// building at (10, 10) and others at (9, 10), (8, 10) and (11, 10), xList gets them in this order.
// Levels play no part, so a same-level selection can have gaps.
void LowLimitSceneManager::SearchVolBuilding(QELBuilding* building, Buildings& xList,
                                             Buildings& yList) {
  const auto search = [&](MapPos step, Buildings& list) {
    MapPos cell = building->BuildingRect().leftTop + step;
    while (CheckVolBuilding(building->objectID, cell, list)) cell = cell + step;
  };
  search({-1, 0}, xList);
  search({1, 0}, xList);
  search({0, -1}, yList);
  search({0, 1}, yList);
}

bool LowLimitSceneManager::CheckVolBuilding(int objectID, const MapPos& pos, Buildings& list) {
  const auto map = MapManager::instance();
  // The border is tested first, so that GetBuilding is not asked for a cell outside.
  if (!map->CheckBuildingBorder(pos)) return false;
  const Ref<QELBuilding> there = map->GetBuilding(pos);
  if (!there || there->objectID != objectID) return false;
  // A building already listed is not added twice, but the search goes on past it.
  if (std::ranges::find(list, there) == list.end()) list.push_back(there);
  return true;
}

// Needs mSelectVolList filled. Takes the walls off the map graph, so that they count as lifted
// from now on.
void LowLimitSceneManager::StartVolSelect() {
  for (const Ref<QELBuilding>& wall : mSelectVolList) {
    wall->volSelected(true);
    MapManager::instance()->UpdateGraph(wall, wall->OldBuildingRect(), false);
  }
  mSelected = nullptr;
  UpdateBuildingOperate();
}

// Drops the marks and the list but does not enter the walls on the map again: PutBack or PutDown
// must have run before.
void LowLimitSceneManager::EndVolSelect() {
  for (const Ref<QELBuilding>& wall : mSelectVolList) {
    if (wall) wall->volSelected(false);
  }
  mSelectVolList.clear();
}

void LowLimitSceneManager::RotateSelectedWalls() {
  if (mSelectVolList.empty()) return;
  const MapPos pivot = mLastVolSelected->BuildingRect().leftTop;
  for (const Ref<QELBuilding>& wall : mSelectVolList) {
    if (wall == mLastVolSelected) continue;
    const MapPos away = wall->BuildingRect().leftTop - pivot;
    const bool column = away.x == 0;
    wall->volSelected(true);
    // Swaps the two parts of the offset from the pivot: a wall at (0, 3) moves by (3, -3) to (3,
    // 0), and one at (3, 0) by (-3, 3) to (0, 3). A second turn thus restores the line.
    wall->Move(column ? MapPos{away.y, -away.y} : MapPos{-away.x, away.x});
  }
  UpdateMovingWallsDirect(mSelectVolList);
}

void LowLimitSceneManager::UpdateMovingWallsDirect(const Buildings& walls) {
  if (walls.size() < 2) return;
  // The walls stand in one line, so the first two tell its direction. With fewer there is none to
  // tell.
  const bool vertical = walls[0]->BuildingRect().leftTop.x == walls[1]->BuildingRect().leftTop.x;
  const bool free = fits(mSelectVolList);
  for (const Ref<QELBuilding>& building : walls) {
    building->canPutDown(free);
    if (auto* wall = dynamic_cast<Wall*>(building.get())) {
      wall->UpdateDirect(vertical ? WallDirect(2) : WallDirect(4));
    }
    building->CheckBuildingOccupancyArea();
  }
}
