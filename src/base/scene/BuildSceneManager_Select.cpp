// Selecting and moving, one building or a line of walls.
#include "base/buildings/QELVipShip.h"
#include "base/buildings/TownCenter.h"
#include "base/scene/BuildSceneManager.h"
#include "base/walls_and_items/Wall.h"
#include "config/buildings/BuildingConfManager.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/buildings/OperateType.h"
#include "game/buildings/QELBuilding.h"
#include "game/map/MapManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "net/session/SnsGlobal.h"
#include "pets/fighting/UIQelPet.h"
#include "ui/hud/CommomUI.h"

namespace {

using State = QELBuilding::OperateState;

}  // namespace

// Ignored while a building chosen from the UI is being placed. OnDrag has no such check, so drags
// still get through then.
void BuildSceneManager::OnPress(Node* object, Vec3 point) {
  if (mCreateBuildingFromUI) return;
  isSelectVol() ? OnPress_Vol(object) : OnPress_Single(object, point);
}

void BuildSceneManager::OnContinuePress(Node* object, Vec3 point) {
  // A press that goes on counts as a new one just while nothing is selected; otherwise it would
  // select again and again.
  if (!mSelected && !isSelectVol()) OnPress(object, point);
}

void BuildSceneManager::OnPress_Single(Node* object, Vec3 point) {
  if (!object) return;
  // A pet is looked for when the selection is not a building. With a pet selected, a press moves
  // it instead of selecting what was pressed.
  auto* pet =
      mSelected && !mSelected->get<QELBuilding>() ? mSelected->get<QelPet::UIQelPet>() : nullptr;
  if (!pet) return PressOne(object);
  // Pressing the pet itself lets go of it.
  mSelected == object ? UnSelect() : pet->MoveToPosition(point);
}

void BuildSceneManager::OnRelease() {
  if (mCreateBuildingFromUI) return;
  isSelectVol() ? OnRelease_Vol() : OnRelease_Single();
}

void BuildSceneManager::OnRelease_Single() { ReleaseOne(); }

bool BuildSceneManager::OnDrag(Node* object, Vec3 point) {
  return isSelectVol() ? OnDrag_Vol(object, point) : OnDrag_Single(object, point);
}

bool BuildSceneManager::OnDrag_Single(Node* object, Vec3 point) { return DragOne(object, point); }

void BuildSceneManager::RevertBuilding() {
  if (!isSelectVol()) return SceneManager::RevertBuilding();
  // The walls go back while the list still names them; EndVolSelect follows.
  for (const Ref<QELBuilding>& wall : Buildings(mSelectVolList)) PutBack(*wall);
  EndVolSelect();
}

void BuildSceneManager::CancelSelect() {
  if (mSelected) {
    QELBuilding* building = SelectedBuilding();
    // A building that is still being created is left out here and goes to CancelBuild below.
    if (building && building->operateState() == State::Moved && !mCreateBuildingFromUI) {
      PutBack(*building);
    }
    CancelBuild();
    UnSelect();
  }
  if (!isSelectVol()) return;
  for (const Ref<QELBuilding>& wall : Buildings(mSelectVolList)) PutBack(*wall);
  EndVolSelect();
  // Comes after the lists are cleared, so that the buttons for several walls disappear.
  UpdateBuildingOperate();
}

void BuildSceneManager::StartVolSelect() {
  // Reads mSelectVolList, which must be filled before this call.
  UpdateMulUpgradeList();
  LowLimitSceneManager::StartVolSelect();
}

void BuildSceneManager::EndVolSelect() {
  LowLimitSceneManager::EndVolSelect();
  mMulUpgradeList.clear();
}

void BuildSceneManager::UpdateMulUpgradeList() {
  mMulUpgradeList.clear();
  if (!townCenter()) return;  // on a map that is being made
  auto* buildings = Conf::BuildingConfManager::Instance();
  for (const Ref<QELBuilding>& wall : mSelectVolList) {
    // A wall is listed when it is below its highest level and the town centre allows the next
    // step. If that step needs town level 5, the wall is listed at town level 5 but not at 4.
    const int needed = buildings->GetBuildingTownLevel(wall->objectID, wall->level());
    if (wall->level() < buildings->GetMaxLevel(wall->objectID) && needed <= townCenter()->level()) {
      mMulUpgradeList.push_back(wall);
    }
  }
}

void BuildSceneManager::UpdateBuildingOperate() {
  if (SnsGlobal::instance()->isEditMode) return;
  const bool several = isSelectVol() || !mMulUpgradeList.empty();
  // Several walls or a building being created hide the buttons of a single building.
  QELBuilding* building = several || mCreateBuildingFromUI ? nullptr : SelectedBuilding();
  auto codes = building ? building->OperateCodes() : nullptr;
  // Whenever a code is added below, building is null and this list is new, so a building's own
  // list is not changed.
  if (!codes) codes = std::make_shared<std::vector<BuildingOperate_OperateType>>();
  if (isSelectVol()) codes->push_back(OPERATE_MulRotate);
  if (!mMulUpgradeList.empty()) codes->push_back(OPERATE_MulUpgrade);
  QuvGameManager::instance()->commomUI->OnSelect(codes, building);
}
