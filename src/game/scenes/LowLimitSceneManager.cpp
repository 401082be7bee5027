/*
 * Selects, lifts and drops one building at a time on the map, and counts the troops the player has
 * in the buildings. A press goes through PressOne to Select and UnSelect, a drag through DragOne
 * and the letting go through ReleaseOne. They share mSelected and the building's own Moved state,
 * which tells whether it is lifted. Lifting takes its cells off the map graph, and PutBack or
 * PutDown enters them again. The counting methods walk mDictOther and add up what camps, shrine
 * and factories hold.
 */
#include "game/scenes/LowLimitSceneManager.h"

#include "base/buildings/QELVipShip.h"
#include "base/buildings/Shrine.h"
#include "base/nature/BuildTombstoneDecorator.h"
#include "base/scene/BuildSceneManager.h"
#include "base/training/AlchemyFactory.h"
#include "base/training/IntegratedCampManager.h"
#include "base/training/IntegratedTrainingData.h"
#include "base/training/MilitaryCamp.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "battle/units/ArmyData.h"
#include "battle/units/ArmyStateMachine_BuildMode.h"
#include "battle/units/NPCStateMachine.h"
#include "devtools/level_editor/EditMode.h"
#include "devtools/level_editor/PanelEdit.h"
#include "engine/camera/Layers.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/buildings/BuildingStateMachine.h"
#include "game/map/MapManager.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "net/session/SnsGlobal.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/PetStateMachine_BattleMode.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/towers_and_posts/UIPetDefensePost.h"

DESCRIBE(LowLimitSceneManager, SceneManager) {}

namespace {

using Troops = std::vector<std::shared_ptr<ArmyData>>;

// Those in the camps, when these share one list; else none.
const Troops* sharedTroops() {
  // The result points into the manager's data, so both callers read it at once and do not keep it.
  if (!QuvData::IntegratedCampManager::Instance()->IsReleased()) return nullptr;
  const auto& data = IntegratedTrainingManager::Instance()->Data();
  return data ? &data->camp_military_list : nullptr;
}

// Adds to what counts already holds, so several sources can be counted one after another: entries
// of 5 and 3 of one kind give 8. Null kinds lets everything through.
void count(LowLimitSceneManager::ArmyCounts& counts, const Troops& troops,
           const std::vector<QELObjectID>* kinds = nullptr) {
  for (const auto& troop : troops) {
    const auto kind = QELObjectID(troop->avatar_id);
    if (!kinds || std::find(kinds->begin(), kinds->end(), kind) != kinds->end()) {
      counts[kind] += troop->num();
    }
  }
}

// The order of the tests matters: the single ids are sorted out first, and what is no troop, hero
// or pet by then gets the building machine.
const Type& machineOf(const QELObject& object) {
  const int id = object.objectID;
  if (id == AID_Farmer || id == AID_Worker) return typeOf<NPCStateMachine>();
  if (id == BID_GoldMine || id == BID_Farm) return typeOf<ResourceStateMachine>();
  if (isTroop(id) || isHero(id)) return typeOf<ArmyStateMachine_BuildMode>();
  if (!isPet(id)) return typeOf<BuildingStateMachine>();
  // The id alone does not tell a defense pet from another. A failed cast gives null, and then the
  // pet gets the build mode machine.
  const auto* pet = dynamic_cast<const QelPet::UIQelPet*>(&object);
  return pet && pet->IsDefensePet() ? typeOf<ArmyStateMachine_BuildMode>()
                                    : typeOf<PetStateMachine_BuildMode>();
}

}  // namespace

void LowLimitSceneManager::AttachStateMachine(QELObject* object) {
  // static_cast checks nothing at run time, so any type that machineOf gives must derive from
  // QELStateMachine.
  object->SetStateMachine(static_cast<QELStateMachine*>(object->node().add(machineOf(*object))));
}

// Sends no UnSelect to a former object; PressOne sees to that before it comes here. Null just
// clears the selection, without a message or new buttons.
void LowLimitSceneManager::Select(Node* object) {
  mSelected = object;
  if (!object) return;
  object->send("Select");
  UpdateBuildingOperate();
  if (SnsGlobal::instance()->isEditMode) {
    SnsGlobal::instance()->EditMode->panelEdit->SetBuildInfo(object->get<QELBuilding>());
  }
  if (dynamic_cast<BuildSceneManager*>(this)) {
    QuvData::BuildTombstoneDecorator::Instance()->CollectTombstones();
  }
}

void LowLimitSceneManager::UnSelect() {
  const Ref<Node> selected = Selected();
  if (!selected) return;
  selected->send("UnSelect");
  // Cleared before the buttons are updated, so that UpdateBuildingOperate finds nothing selected.
  mSelected = nullptr;
  UpdateBuildingOperate();
  QelPet::UIPetDefensePost::Close();
}

void LowLimitSceneManager::PutBack(QELBuilding& building) {
  building.CancelMove();
  MapManager::instance()->UpdateGraph(&building, building.OldBuildingRect(), true);
}

// Enters the place the building was dragged to. It does not test that place: the caller must have
// found it free.
void LowLimitSceneManager::PutDown(QELBuilding& building) {
  MapManager::instance()->UpdateGraph(&building, building.BuildingRect(), true);
  building.CompleteMove();
}

// A press on the selected building unselects it unless it is lifted, a press on the ground just
// unselects, and a press on another object moves the selection there.
void LowLimitSceneManager::PressOne(Node* object) {
  if (!object) return;
  const bool ground = object->layer == Layers::Ground, same = mSelected == object;
  if (mSelected) {
    auto* building = mSelected->get<QELBuilding>();
    const bool moved = building && building->operateState() == QELBuilding::OperateState::Moved;
    if (same && moved) return;  // it can be dragged on
    if (moved) PutBack(*building);
    UnSelect();
  }
  if (!same && !ground) Select(object);
}

bool LowLimitSceneManager::DragOne(Node* object, Vec3 point) {
  auto* building = mSelected && mSelected == object ? object->get<QELBuilding>() : nullptr;
  if (!building || !building->canMove()) return false;
  if (building->operateState() != QELBuilding::OperateState::Moved) {
    // Done at the first step of a drag: with its old cells still taken, the building would stand
    // in its own way when ReleaseOne tests a place that overlaps them.
    MapManager::instance()->UpdateGraph(building, building->OldBuildingRect(), false);
  }
  const MapPos cell = QELUtility::WorldPosToMapPos(point, OT_Building);
  // Moves by the cells passed since the last step: from (10, 10) to (12, 11) that is (2, 1). So
  // mOrginalSelectPos must hold the cell where the drag began before the first step.
  building->Move(cell - mOrginalSelectPos);
  mOrginalSelectPos = cell;
  return true;
}

void LowLimitSceneManager::ReleaseOne() {
  auto* building = mSelected ? mSelected->get<QELBuilding>() : nullptr;
  if (!building || dynamic_cast<QELVipShip*>(building)) return;
  // Only what was lifted can be put down: on its own place it stands already.
  if (building->operateState() != QELBuilding::OperateState::Moved) return;
  if (!MapManager::instance()->IsOccupancy(building->BuildingRect())) PutDown(*building);
}

LowLimitSceneManager::ArmyCounts LowLimitSceneManager::GetMilitary() {
  ArmyCounts counts;
  AddCampMilitary(counts);
  // Camp troops come from one source, or they would count twice: AddCampMilitary adds nothing
  // unless the manager is released, and once it is, the loop skips the camps' own lists.
  const bool ownLists = !QuvData::IntegratedCampManager::Instance()->IsReleased();
  for (const auto& [uid, object] : mDictOther) {
    if (const auto* camp = dynamic_cast<const MilitaryCamp*>(object.get()); camp && ownLists) {
      count(counts, camp->militaryList());
    } else if (const auto* shrine = dynamic_cast<const Shrine*>(object.get())) {
      shrine->GetAvailableArmy(counts);
    } else if (const auto* factory = dynamic_cast<const AlchemyFactory*>(object.get())) {
      count(counts, factory->AlchemyList());
    }
  }
  return counts;
}

void LowLimitSceneManager::AddCampMilitary(ArmyCounts& counts) {
  if (const Troops* troops = sharedTroops()) count(counts, *troops);
}

LowLimitSceneManager::ArmyCounts LowLimitSceneManager::GetMilitaryForBattle(
    const std::vector<QELObjectID>& kinds) {
  // An empty list means no filter. Passed on to count it would match nothing.
  if (kinds.empty()) return GetMilitary();
  ArmyCounts counts;
  for (const auto& [uid, object] : mDictOther) {
    if (const auto* camp = dynamic_cast<const MilitaryCamp*>(object.get())) {
      count(counts, camp->militaryList(), &kinds);
    } else if (const auto* shrine = dynamic_cast<const Shrine*>(object.get())) {
      shrine->GetAvailableArmyForBattle(counts, kinds);
    } else if (const auto* factory = dynamic_cast<const AlchemyFactory*>(object.get())) {
      count(counts, factory->AlchemyList(), &kinds);
    }
  }
  return counts;
}

// A hero is enough. Where there is a shared list it decides alone, and the camps are asked only
// without one. Troops in an AlchemyFactory do not matter here, though GetMilitary counts them.
bool LowLimitSceneManager::HasArmy() {
  if (HasHero()) return true;
  if (const Troops* troops = sharedTroops()) return !troops->empty();
  const auto camps = militaryCampList();
  return std::any_of(camps.begin(), camps.end(),
                     [](const auto& camp) { return !camp->militaryList().empty(); });
}

bool LowLimitSceneManager::HasHero() {
  const Ref<Shrine> heroes = shrine();
  return heroes && !heroes->AvailableHeros().empty();
}
