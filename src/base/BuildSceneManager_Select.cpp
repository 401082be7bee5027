// Selecting and moving, one building or a line of walls.
#include "base/BuildSceneManager.h"
#include "base/QELVipShip.h"
#include "base/TownCenter.h"
#include "base/Wall.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/TownLimitedConfManager.h"
#include "core/QELUtility.h"
#include "engine/camera/Layers.h"
#include "engine/object/Node.h"
#include "game/MapManager.h"
#include "game/OperateType.h"
#include "game/QELBuilding.h"
#include "game/QELCamera.h"
#include "game/QuvGameManager.h"
#include "net/SnsGlobal.h"
#include "pets/UIQelPet.h"
#include "ui/CommomUI.h"

namespace {

using Buildings = BuildSceneManager::Buildings;
using State = QELBuilding::OperateState;

bool isGround(const Node& object) { return object.layer == Layers::Ground; }

// True only if no building in the list stands on an occupied rectangle; one blocked wall makes the
// whole line fail. An empty list counts as fitting.
bool fits(const Buildings& buildings) {
  return std::ranges::none_of(buildings, [](const Ref<QELBuilding>& building) {
    return MapManager::instance()->IsOccupancy(building->BuildingRect());
  });
}

}  // namespace

// Presses are ignored while a building is being created from the UI. Otherwise the line selection
// decides which of the two handlers runs, and both of them ignore a null object.
void BuildSceneManager::OnPress(Node* object, Vec3 point) {
  if (mCreateBuildingFromUI) return;
  isSelectVol() ? OnPress_Vol(object) : OnPress_Single(object, point);
}

// A held press counts as a new press only while nothing is selected, so it cannot unselect or
// replace the current selection.
void BuildSceneManager::OnContinuePress(Node* object, Vec3 point) {
  if (!mSelected) OnPress(object, point);
}

// A selected pet changes what a press means: pressing the pet itself unselects it, and pressing
// anything else sends it to that point. The pet lookup is made only if the selected node is not a
// building, and without a pet the press goes to PressOne.
void BuildSceneManager::OnPress_Single(Node* object, Vec3 point) {
  if (!object) return;
  auto* pet = mSelected && !mSelected->get<QELBuilding>() ? mSelected->get<QelPet::UIQelPet>()
                                                          : nullptr;
  if (!pet) return PressOne(object);
  mSelected == object ? UnSelect() : pet->MoveToPosition(point);
}

// Ends the line selection and puts every wall back. A press on the ground leaves nothing selected,
// and a press on another building selects that one. Pressing the wall being dragged, or something
// that is neither ground nor building, changes nothing.
void BuildSceneManager::OnPress_Vol(Node* object) {
  if (!object) return;
  const bool ground = isGround(*object);
  if (!ground && (mSelected == object || !object->get<QELBuilding>())) return;
  // Loops over a copy, so the iteration stays valid even if mSelectVolList changes on the way.
  for (const Ref<QELBuilding>& wall : Buildings(mSelectVolList)) PutBack(*wall);
  if (ground) mSelected = nullptr;
  // Must come before the UI update, which would still offer the group upgrade while
  // mMulUpgradeList has entries.
  EndVolSelect();
  ground ? UpdateBuildingOperate() : Select(object);
}

void BuildSceneManager::OnRelease() {
  if (mCreateBuildingFromUI) return;
  isSelectVol() ? OnRelease_Vol() : OnRelease_Single();
}

void BuildSceneManager::OnRelease_Single() { ReleaseOne(); }

// Puts the line down as a whole or not at all. If nothing was dragged or any wall does not fit,
// the walls stay selected where they are, and a later drag can go on from there.
void BuildSceneManager::OnRelease_Vol() {
  // Kept in a local because the selection is undone below and the dragged wall is then selected
  // again as a single building.
  const Ref<Node> dragged = mSelected;
  if (!dragged || !fits(mSelectVolList)) return;
  for (const Ref<QELBuilding>& wall : Buildings(mSelectVolList)) {
    PutDown(*wall);
    wall->UnSelect();
  }
  EndVolSelect();
  Select(dragged);
}

bool BuildSceneManager::OnDrag(Node* object, Vec3 point) {
  return isSelectVol() ? OnDrag_Vol(object, point) : OnDrag_Single(object, point);
}

bool BuildSceneManager::OnDrag_Single(Node* object, Vec3 point) { return DragOne(object, point); }

// Moves the whole line along with one dragged wall and returns whether it moved. The dragged
// building must belong to the line and every wall in it must be movable, since moving only some
// would tear the line apart.
bool BuildSceneManager::OnDrag_Vol(Node* object, Vec3 point) {
  if (!object || isGround(*object)) return false;
  // Set before the checks below, so a rejected drag still changes mSelected.
  mSelected = object;
  const auto* dragged = object->get<QELBuilding>();
  const auto movable = [](const Ref<QELBuilding>& wall) { return wall->canMove(); };
  if (!dragged || std::ranges::find(mSelectVolList, dragged) == mSelectVolList.end() ||
      !std::ranges::all_of(mSelectVolList, movable)) {
    return false;
  }
  const bool free = fits(mSelectVolList);
  const MapPos cell = QELUtility::WorldPosToMapPos(point, OT_Building);
  for (const Ref<QELBuilding>& wall : mSelectVolList) {
    // Move takes an offset, not a target. If the last cell was {10, 4} and the pointer is now over
    // {12, 4}, every wall shifts by {2, 0}.
    wall->Move(cell - mOrginalSelectPos);
    wall->canPutDown(free);
  }
  // The next step is measured from here; without this the whole distance would be added again on
  // each drag call.
  mOrginalSelectPos = cell;
  return true;
}

// Without a line selection the base class does the work. Unlike CancelSelect, the line case leaves
// mSelected and the operation buttons as they are.
void BuildSceneManager::RevertBuilding() {
  if (!isSelectVol()) return SceneManager::RevertBuilding();
  for (const Ref<QELBuilding>& wall : Buildings(mSelectVolList)) PutBack(*wall);
  EndVolSelect();
}

// Clears both kinds of selection, first the single one and then the line.
void BuildSceneManager::CancelSelect() {
  if (mSelected) {
    QELBuilding* building = SelectedBuilding();
    // Only a building that was moved needs putting back, and one still being created from the UI
    // is left out.
    if (building && building->operateState() == State::Moved && !mCreateBuildingFromUI) {
      PutBack(*building);
    }
    CancelBuild();
    UnSelect();
  }
  if (!isSelectVol()) return;
  for (const Ref<QELBuilding>& wall : Buildings(mSelectVolList)) PutBack(*wall);
  EndVolSelect();
  UpdateBuildingOperate();
}

void BuildSceneManager::SelectVolBuilding(QELBuilding* building) { SelectLine(building, false); }

void BuildSceneManager::SelectSameLevelVolBuilding(QELBuilding* building) {
  SelectLine(building, true);
}

// Selects the longer of the row and column through the building; on a tie the column wins. The
// building goes in first, followed by its neighbours. With sameLevel the filter comes after that
// choice, so a row of five neighbours with one at the right level still beats a column of four
// that all match.
void BuildSceneManager::SelectLine(QELBuilding* building, bool sameLevel) {
  mLastVolSelected = building;
  Buildings row, column;
  SearchVolBuilding(building, row, column);
  mSelectVolList = {building};
  for (const Ref<QELBuilding>& wall : row.size() > column.size() ? row : column) {
    if (!sameLevel || wall->level() == building->level()) mSelectVolList.push_back(wall);
  }
  // Has to run before StartVolSelect, which refreshes the buttons from mMulUpgradeList.
  UpdateMulUpgradeList();
  StartVolSelect();
}

// Walks from the building's left top cell in four directions, each until CheckVolBuilding fails,
// so a gap ends the line. With walls at x = 3, 4, 5 and 7 and a start at 5, the walk finds 4 and 3
// but stops at the empty 6 and never reaches 7.
void BuildSceneManager::SearchVolBuilding(QELBuilding* building, Buildings& xList,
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

// Tells the walk whether to go on, and collects the building found. Only the objectID has to
// match, so walls of different levels form one line.
bool BuildSceneManager::CheckVolBuilding(int objectID, const MapPos& pos, Buildings& list) {
  const auto map = MapManager::instance();
  // Checked before the lookup so that the walk ends at the edge of the building area.
  if (!map->CheckBuildingBorder(pos)) return false;
  const Ref<QELBuilding> there = map->GetBuilding(pos);
  if (!there || there->objectID != objectID) return false;
  // A building already in the list is not added twice, yet the result stays true, so the walk
  // passes over a building that covers several cells.
  if (std::ranges::find(list, there) == list.end()) list.push_back(there);
  return true;
}

// Rebuilds the list of selected walls that can be upgraded together: those below their maximum
// level whose required town level is reached. A wall that needs town level 6 is left out while the
// town center is at 5. Walls that fail stay selected, and if none passes, no group upgrade is
// offered.
void BuildSceneManager::UpdateMulUpgradeList() {
  mMulUpgradeList.clear();
  auto* buildings = Conf::BuildingConfManager::Instance();
  for (const Ref<QELBuilding>& wall : mSelectVolList) {
    const int needed = Conf::TownLimitedConfManager::Instance()->GetBuildingTownLevel(
        wall->objectID, wall->level());
    if (wall->level() < buildings->GetMaxLevel(wall->objectID) &&
        needed <= townCenter()->level()) {
      mMulUpgradeList.push_back(wall);
    }
  }
}

void BuildSceneManager::StartVolSelect() {
  for (const Ref<QELBuilding>& wall : mSelectVolList) {
    wall->volSelected(true);
    MapManager::instance()->UpdateGraph(wall, wall->OldBuildingRect(), false);
  }
  // With no dragged wall yet, OnRelease_Vol does nothing until OnDrag_Vol sets mSelected.
  mSelected = nullptr;
  UpdateBuildingOperate();
}

// Unmarks the walls and empties both lists. It neither moves walls nor touches mSelected, so
// callers must put the walls back or down first and decide themselves what is selected next.
void BuildSceneManager::EndVolSelect() {
  for (const Ref<QELBuilding>& wall : mSelectVolList) {
    // The Ref may no longer point to a building, and such entries are skipped.
    if (wall) wall->volSelected(false);
  }
  mSelectVolList.clear();
  mMulUpgradeList.clear();
}

// Turns the line between row and column around mLastVolSelected, which SelectLine sets and which
// stays in place. A second call brings the walls back to where they were.
void BuildSceneManager::RotateSelectedWalls() {
  const MapPos pivot = mLastVolSelected->BuildingRect().leftTop;
  for (const Ref<QELBuilding>& wall : mSelectVolList) {
    if (wall == mLastVolSelected) continue;
    const MapPos away = wall->BuildingRect().leftTop - pivot;
    const bool column = away.x == 0;
    wall->volSelected(true);
    // Move takes an offset. A wall at {0, 3} from the pivot moves by {3, -3} and lands at {3, 0};
    // one at {3, 0} moves by {-3, 3} and lands at {0, 3}.
    wall->Move(column ? MapPos{away.y, -away.y} : MapPos{-away.x, away.x});
  }
  UpdateMovingWallsDirect(mSelectVolList);
}

// Refreshes the walls after they were moved. At least two are needed, because the direction comes
// from comparing the first two: an equal x means a column, and one pair is enough since a line is
// always a single row or column.
void BuildSceneManager::UpdateMovingWallsDirect(const Buildings& walls) {
  if (walls.size() < 2) return;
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

// Builds the list of operations for the UI from the current selection, and does nothing in edit
// mode. A single building supplies its own codes, while a line or a group upgrade starts from an
// empty list.
void BuildSceneManager::UpdateBuildingOperate() {
  if (SnsGlobal::instance()->isEditMode) return;
  const bool several = isSelectVol() || !mMulUpgradeList.empty();
  QELBuilding* building = several ? nullptr : SelectedBuilding();
  auto codes = building ? building->OperateCodes() : nullptr;
  // Covers both no building and a building that returns null, so the code below always has a list.
  // The group codes are added only when no building was asked, so they never end up in a
  // building's own list.
  if (!codes) codes = std::make_shared<std::vector<BuildingOperate_OperateType>>();
  if (isSelectVol()) codes->push_back(OPERATE_MulRotate);
  if (!mMulUpgradeList.empty()) codes->push_back(OPERATE_MulUpgrade);
  QuvGameManager::instance()->commomUI->OnSelect(codes, building);
}
