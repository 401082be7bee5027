/*
 * Runs the editing scene: saved buildings are queued and appear a batch per frame, and touches
 * place, select, move or line up buildings. A record taken from a card gets its cell and then goes
 * through the same creation step as a saved one. OnPress, OnDrag, OnContinuePress and OnRelease
 * share mContinueWall, which says that the finger is laying walls, and mLockedDir, which holds
 * those walls on one line; the release resets both. Changes of the selection are reported through
 * dlgOnSelectedChanged.
 */
#include "base_ui/layout_editor/CustomMapSceneManager.h"

#include "base_ui/layout_editor/UIBuildCard.h"
#include "base_ui/layout_editor/UIBuildCardManager.h"
#include "base_ui/layout_editor/VirtualSceneSimulator.h"
#include "engine/camera/Layers.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/map/AStarPath.h"
#include "game/map/MapManager.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/ObjectData.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "scripting/QelCsProxy.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/hud/CommomUI.h"

DESCRIBE(CustomMapSceneManager, LowLimitSceneManager) { PARTS(MaxCreateFrames); }

DESCRIBE(CustomMapSceneManager::LockedDirCnf) { FIELDS(state, fstDir, lkDir); }

// The first two walls tell along which line the next ones are laid.
void CustomMapSceneManager::LockedDirCnf::SetDir(const MapPos& tPos) {
  // The first call stores the cell, the second fixes the line, and later calls change nothing
  // until Clear. With (5,5) and then (7,6) the way is (2,1), so the line is a row and lkDir
  // becomes (1,0). Equal distances count as a column.
  if (state == -1) {
    fstDir = tPos;
    state = 1;
  } else if (state == 1) {
    const MapPos way = tPos - fstDir;
    const auto sign = [](int distance) { return distance < 1 ? -1 : 1; };
    const bool isRow = std::abs(way.y) < std::abs(way.x);
    lkDir = isRow ? MapPos{sign(way.x), 0} : MapPos{0, sign(way.y)};
    state = 2;
  }
}

static constexpr float cardsHeight = 122;

// The operations of a building stand above the cards.
static void liftOperations(float distance) {
  const Ref<CommomUI>& hud = QuvGameManager::instance()->commomUI;
  for (Node* const part : {&hud->m_OperateGrid->node(), &hud->m_SelectionName->node()}) {
    part->localPosition(part->localPosition() + Vec3{0, distance, 0});
  }
}

void CustomMapSceneManager::Enter() {
  LowLimitSceneManager::Enter();
  // Exit adds the negated distance, so the two calls must come in pairs; a second Enter without an
  // Exit would leave the parts 122 too high.
  liftOperations(cardsHeight);
  QuvLua::QelCsProxy::Instance()->EnterCustomMode();
}

void CustomMapSceneManager::Exit() {
  EndVolSelect();  // while the buildings still stand
  UnSelect();
  LowLimitSceneManager::Exit();
  liftOperations(-cardsHeight);
}

void CustomMapSceneManager::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) {
  LowLimitSceneManager::OnCreate(records);
  if (!mOpponentData) return;
  AssignResourceToStorages(RESOURCE_Gold, mOpponentData->GetGold(), false);
  AssignResourceToStorages(RESOURCE_Food, mOpponentData->GetFood(), false);
  AssignResourceToStorages(RESOURCE_Iron, mOpponentData->GetIron(), false);
}

void CustomMapSceneManager::UpdateBuildingOperate() {
  const Ref<CommomUI>& hud = QuvGameManager::instance()->commomUI;
  auto* const building = mSelected ? mSelected->get<QELBuilding>() : nullptr;
  // A building whose codes are null is handled like no selection, and the operations are hidden.
  if (const auto codes = building ? building->OperateCodes() : nullptr) {
    hud->OnSelect(codes, building);
  } else {
    hud->OnUnSelect();
  }
}

void CustomMapSceneManager::SetSavedMapData(
    const std::vector<std::shared_ptr<ObjectData>>& svBlds) {
  mSavedBlds = svBlds;
  // With 130 records and 20 frames this gives 6 per frame; as the division rounds down, they need
  // 22 frames. With 15 records it would give 0, so the outer max keeps one per frame, and the
  // inner one prevents a division by zero.
  mPerFrameNum = std::max(1, int(svBlds.size()) / std::max(1, MaxCreateFrames));
}

void CustomMapSceneManager::onFrame() { ShowSaved(std::size_t(mPerFrameNum)); }

void CustomMapSceneManager::ShowAllSaved() { ShowSaved(mSavedBlds.size()); }

void CustomMapSceneManager::ShowSaved(std::size_t most) {
  const auto count = std::min(mSavedBlds.size(), most);
  // The batch is copied and taken off the queue before anything is created, so the loop never
  // walks mSavedBlds while buildings are being made. An empty queue gives an empty batch.
  const std::vector<std::shared_ptr<ObjectData>> next(mSavedBlds.begin(),
                                                      mSavedBlds.begin() + std::ptrdiff_t(count));
  mSavedBlds.erase(mSavedBlds.begin(), mSavedBlds.begin() + std::ptrdiff_t(count));
  for (const auto& record : next) CreateSelectedCard(record);
}

bool CustomMapSceneManager::CreateSelectedCard(const std::shared_ptr<ObjectData>& dt) {
  const Ref<QELObject> made = LowLimitSceneManager::OnCreate(dt);
  if (!made) return false;
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, made->uID, made->uID, 0);
  return true;
}

static Ref<QuvUI::UIBuildCard> SelectedCard() {
  const auto* const cards = QuvUI::UIBuildCardManager::sInstance();
  return cards ? cards->SelectedCard() : nullptr;
}

bool CustomMapSceneManager::CreateSelectedCard(const std::shared_ptr<BuildCardData>& cardDt,
                                               int leftTop) {
  if (!cardDt || cardDt->data.empty()) return false;
  const std::shared_ptr<ObjectData> record = cardDt->data.front();
  // The record leaves the card before the refresh, so the card shows the smaller count. At zero
  // the card hides itself and reports to the screen, which then drops it as the selected one.
  cardDt->data.erase(cardDt->data.begin());
  record->leftTopPos = leftTop;
  if (const Ref<QuvUI::UIBuildCard> card = SelectedCard()) card->RefreshUI();
  return CreateSelectedCard(record);
}

MapPos CustomMapSceneManager::GetHitMapPos(Vec3 hitPos) const {
  MapPos cell = QELUtility::WorldPosToMapPos(hitPos, OT_Building);
  // Until the line is fixed the finger's own cell counts. After that one coordinate is replaced:
  // with the first cell (5,5) and a row, a hit on (9,8) gives (9,5).
  if (!mLockedDir.IsDone()) return cell;
  (mLockedDir.lkDir.x == 0 ? cell.x : cell.y) =
      mLockedDir.lkDir.x == 0 ? mLockedDir.fstDir.x : mLockedDir.fstDir.y;
  return cell;
}

std::optional<MapPos> CustomMapSceneManager::CreateSelectedCard(Vec3 hitPos) {
  const Ref<QuvUI::UIBuildCard> card = SelectedCard();
  const MapPos cell = GetHitMapPos(hitPos);
  const int place = QELUtility::TwoDimenToOneDimen(cell, OT_Building);
  if (!card || MapManager::IsBuildOutOfMap(cell, 1, 1)) return std::nullopt;
  return CreateSelectedCard(card->CardData(), place) ? std::optional(cell) : std::nullopt;
}

bool CustomMapSceneManager::IsTheSpaceCanPutWall(Vec3 hitPos) const {
  // The cell tested is the one on the locked line, found by the same function that
  // CreateSelectedCard uses, so the test and the placement speak of the same cell.
  const Ref<QuvUI::UIBuildCard> card = SelectedCard();
  return card && card->CardData()->type == BID_Wall && !card->CardData()->data.empty() &&
         !MapManager::instance()->IsOccupancy({GetHitMapPos(hitPos), 1, 1});
}

void CustomMapSceneManager::OnPress(Node* object, Vec3 point) {
  if (mCreateBuildingFromUI || !object) return;
  if (std::exchange(mContinueWall, false)) return mLockedDir.Clear();  // the finger laid walls
  if (isSelectVol()) {
    OnPress_Vol(object);
  } else {
    PressSingle(object, point);
  }
  dlgOnSelectedChanged();
}

// A tap elsewhere puts a lifted building back, unless others stand on its old place by now.
void CustomMapSceneManager::PressSingle(Node* object, Vec3 point) {
  // With nothing selected, a tap on the ground places a building from the selected card; without
  // such a card nothing happens.
  if (!mSelected && object->layer == Layers::Ground) {
    CreateSelectedCard(point);
    return;
  }
  auto* const building = mSelected ? mSelected->get<QELBuilding>() : nullptr;
  const bool isLifted = building && building->operateState() == QELBuilding::OperateState::Moved;
  if (!isLifted) return PressOne(object);
  // A tap on the lifted building itself leaves it lifted, and so does a tap elsewhere while its
  // old place is taken.
  if (mSelected != object && !MapManager::instance()->IsOccupancy(building->OldBuildingRect())) {
    PutBack(*building);
  }
}

void CustomMapSceneManager::OnContinuePress(Node* object, Vec3 point) {
  const double now = Clock::now();
  if (now - mLastCreateTime < MIN_INERVAL) return;
  // The time is stored before the checks, so a refused attempt also uses up its interval.
  mLastCreateTime = now;
  if (mSelected || !object || object->layer != Layers::Ground || !IsTheSpaceCanPutWall(point)) {
    return;
  }
  mContinueWall = true;  // only now: else the finger still moves the map, or a building
  if (const std::optional<MapPos> cell = CreateSelectedCard(point)) mLockedDir.SetDir(*cell);
}

bool CustomMapSceneManager::OnDrag(Node* object, Vec3 point) {
  // Once the stroke has begun, dragging lays walls and nothing else until the finger is released.
  if (mContinueWall) {
    OnContinuePress(object, point);
    return true;
  }
  return isSelectVol() ? OnDrag_Vol(object, point) : DragOne(object, point);
}

void CustomMapSceneManager::OnRelease() {
  if (mCreateBuildingFromUI) return;
  mContinueWall = false;
  mLockedDir.Clear();
  if (!isSelectVol()) return ReleaseOne();
  OnRelease_Vol();
  // The line survives some releases; the screen is told only when this one has ended it.
  if (!isSelectVol()) dlgOnSelectedChanged();
}

void CustomMapSceneManager::StartVolSelect() {
  LowLimitSceneManager::StartVolSelect();
  dlgOnSelectedChanged();
}

CustomMapSceneManager::Buildings CustomMapSceneManager::SelectedBuildings() const {
  if (isSelectVol()) return mSelectVolList;
  auto* const building = mSelected ? mSelected->get<QELBuilding>() : nullptr;
  return building ? Buildings{building} : Buildings{};
}

void CustomMapSceneManager::RemovedBuilding(QELBuilding* bld) {
  // Both selections are dropped before the object is destroyed, so neither keeps referring to it.
  // SelectedBuildings returns a copy, so a caller can still walk its list after this clear.
  mSelected = nullptr;
  mSelectVolList.clear();
  UpdateBuildingOperate();
  DestroyObject(bld);
}
