// Selecting a building, putting it down and moving it, and how it looks meanwhile.
#include "alliance/guild/QelJoinUnionManager.h"
#include "base/scene/BuildSceneManager.h"
#include "base_ui/layout_editor/CustomMapSceneManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/anim/StateAnimator.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/animation/ObjectAnim.h"
#include "game/buildings/BuildingData.h"
#include "game/buildings/QELBuilding.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/effects_and_sound/ZVSharedMatRef.h"
#include "game/map/AStarPath.h"
#include "game/map/BuildingAreaManager.h"
#include "game/map/MapManager.h"
#include "game/objects/QELAvatar.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/above_objects/BriefInfo.h"
#include "ui/above_objects/BuildOrNot.h"
#include "ui/hud/CommomUI.h"

namespace {

constexpr Color green{0, 1, 0}, red{1, 0, 0};

// While a building is moved, nothing floats above the others.
void showHints(bool show) {
  // Runs over a copy, so the loop holds even if showing or hiding a hint changes the list.
  for (const Ref<QELObjectUI>& hint : std::vector(QELObjectUI::uiHintList())) {
    if (hint) show ? hint->Show() : hint->Hide();
  }
}

CommomUI& hud() { return *QuvGameManager::instance()->commomUI; }

void show(const Ref<Node>& part, bool on) {
  if (part) part->active(on);
}

// The record stores its place as one number, made from the upper left cell.
int cellOf(const MapRect& rect) {
  return QELUtility::TwoDimenToOneDimen(rect.leftTop, OT_Building);
}

}  // namespace

// The early return matters: DrawInFront shifts by a relative amount, so it may run only when Moved
// is entered or left. From Selected to Static nothing is shifted.
void QELBuilding::operateState(OperateState state) {
  if (mOperateState == state) return;
  const bool lifted = mOperateState == OperateState::Moved, lifts = state == OperateState::Moved;
  mOperateState = state;
  if (lifted != lifts) DrawInFront(lifts);
  ShowOperateState();
}

// What the player holds is never hidden by the buildings around it.
void QELBuilding::DrawInFront(bool on) {
  constexpr float farAway = 256;
  // Shifting all parts by the same amount keeps their order among themselves: 0 and 5 become -256
  // and -251, and the opposite shift restores them. Both calls must therefore meet the same parts.
  for (Renderer* part : node().allBelow<Renderer>(true)) part->behind += on ? -farAway : farAway;
}

void QELBuilding::ShowOperateState() {
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  // Only in the home base and the layout editor may a selected building show arrows.
  const bool movable = dynamic_cast<BuildSceneManager*>(scene.get()) ||
                       dynamic_cast<CustomMapSceneManager*>(scene.get());
  const bool moved = mOperateState == OperateState::Moved;
  Vec3 place = node().position();
  place.y = moved ? yMoveOffset : yStaticOffset;
  node().position(place);
  // Hidden first, so that None and Static, which return early, leave no arrows behind.
  show(moveArrows, false);
  if (mOperateState == OperateState::None) return;
  show(movePlane, moved);
  show(buildingBG, !moved);
  if (mOperateState == OperateState::Static) {
    for (const auto& group : mCachedMats) group->SetOrginalMats(StaticShaderName);
    PlayBuildAnim(AnimSk::Exit);
    for (const Ref<ClipPlayer>& player : flickerAnims) player->stop();
    return;
  }
  const bool selected = mOperateState == OperateState::Selected;
  // When several walls move together, the single wall shows no arrows of its own.
  show(moveArrows, selected ? movable : !mVolSelected);
  for (const auto& group : mCachedMats) {
    group->SetSelectedMats(moved ? MoveShaderName : SelectShaderName);
  }
  PlayBuildAnim(selected ? AnimSk::Scale : AnimSk::Selected);
  for (const Ref<ClipPlayer>& player : flickerAnims) {
    // A clip starts over when the building is lifted, but plays on from where it is in the other
    // states.
    if (moved) player->rewind();
    player->play();
  }
}

// The animator takes the number of the enum value, so Froze is sent as 3. Models without an
// animator ignore the call.
void QELBuilding::PlayBuildAnim(AnimSk anim) {
  if (mBuildAnim) mBuildAnim->parameter(cArgAnim, static_cast<float>(anim));
}

void QELBuilding::PlayBuildAnim(const std::string& state) {
  if (mBuildAnim) mBuildAnim->play(state);
}

// Gathers the model's renderers by shared material, with one copy of each material for the special
// looks. Three renderers, two on one material and one on another, give two groups. It can run
// again after the model has changed.
void QELBuilding::LoadMeshMats() {
  for (const auto& group : std::exchange(mCachedMats, {})) {
    // The renderers must be back on the original before the copy is unloaded, or they would draw
    // with a material that is gone.
    group->SetOrginalMats(StaticShaderName);
    group->dstMat->unload();
  }
  if (!buildingRoot) return;
  for (Renderer* renderer : buildingRoot->allBelow<Renderer>(true)) {
    const Ref<Material> material = renderer->sharedMaterial();
    if (!material || material->shader.find(StaticShaderName) == std::string::npos) continue;
    auto group = std::find_if(mCachedMats.begin(), mCachedMats.end(),
                              [&](const auto& known) { return known->orginalMat == material; });
    if (group == mCachedMats.end()) {
      const auto made = std::make_shared<ZVSharedMatRef>();
      made->orginalMat = material;
      made->dstMat = material->copy();
      made->dstMat->shader = SelectShaderName;
      // Inserting may move the vector's storage, so the iterator to the new group is taken from
      // the insertion.
      group = mCachedMats.insert(group, made);
    }
    (*group)->AddRenderer(renderer);
  }
  // Setting the state again would return early, so a building that is already selected gets the
  // look on its new copies here.
  if (mOperateState != OperateState::Selected) return;
  for (const auto& group : mCachedMats) group->SetSelectedMats(SelectShaderName);
}

static void cover(Material& material, bool ice) {
  material.color = ice ? Color{0.25f, 0.7f, 1, 1} : Color::white();
  material.number("_FadeLevel", ice ? 0.3f : 0);
  material.number("_Force", ice ? 1 : 0);
}

void QELBuilding::SetFrozeAnim() {
  // All of a kind share the original materials, and only this one is frozen.
  for (const auto& group : mCachedMats) {
    group->SetSelectedMats(MoveShaderName);
    cover(*group->dstMat, true);
  }
  for (const Ref<Sprite2D>& sprite : mCachedSpriteRenderers) sprite->color = {0.45f, 0.8f, 1, 1};
  PlayBuildAnim(AnimSk::Froze);
}

void QELBuilding::StopFrozeAnim() {
  for (const auto& group : mCachedMats) {
    group->SetOrginalMats(StaticShaderName);
    // The copy is cleared as well, because selecting or moving the building uses it again and
    // would show the ice.
    cover(*group->dstMat, false);
  }
  for (const Ref<Sprite2D>& sprite : mCachedSpriteRenderers) sprite->color = Color::white();
  PlayBuildAnim(AnimSk::Exit);
}

void QELBuilding::SetRendererMaterials(Material* material) {
  // A building with an ObjectAnim is changed only if that uses Corvu2D; one without is always
  // changed.
  if (mAnim && !mAnim->useCorvu2D) return;
  for (const Ref<Sprite2D>& sprite : mCachedSpriteRenderers) sprite->sharedMaterial(material);
}

// A building that is being moved keeps its state and shows no info; only the sound is played.
void QELBuilding::Select() {
  if (mOperateState != OperateState::Moved) {
    operateState(OperateState::Selected);
    ShowBriefInfo();
  }
  QuvMusicManager::instance()->SelectAndPutSE(objectID);
}

void QELBuilding::ShowBriefInfo() {
  if (!mBriefInfo) mBriefInfo = add<BriefInfo>();
  // Filled again each time, since the level may have risen since the last selection.
  mBriefInfo->Init(mUIYOffset, mName, mLevel);
}

void QELBuilding::UnSelect() {
  operateState(OperateState::Static);
  if (mBriefInfo) mBriefInfo->Hide();
}

void QELBuilding::volSelected(bool selected) {
  // The flag must be set before the state changes, because ShowOperateState reads it to decide
  // about the arrows. Clearing it changes nothing else; the look stays until the next state.
  mVolSelected = selected;
  if (!selected) return;
  operateState(OperateState::Moved);
  TintPlate(true);
  if (mBriefInfo) mBriefInfo->Hide();
}

void QELBuilding::TintPlate(bool fits) {
  Renderer* plate = movePlane ? movePlane->get<Renderer>() : nullptr;
  // A sprite is tinted by its own colour, any other renderer through its material.
  if (auto* sprite = dynamic_cast<Sprite2D*>(plate)) {
    sprite->color = fits ? green : red;
  } else if (plate) {
    plate->material()->color = fits ? green : red;
  }
}

// Shows a new building as if it were being moved, with the buttons to confirm or drop it. The
// record and the start of the upgrade wait for ConfirmBuild.
void QELBuilding::Build(const MapPos& leftTop) {
  InitWithPredefinedData();
  operateState(OperateState::Moved);
  const auto map = MapManager::instance();
  constexpr MapPos middle{QELUtility::HalfMapWidth, QELUtility::HalfMapHeight};
  MapPos place = map->FindEmptyPos(leftTop, mWidth, mHeight);
  // An x this far outside the map means that no room was found near the wanted cell; the search
  // then starts again from the middle.
  if (place.x < -QELUtility::MapWidth) place = map->FindEmptyPos(middle, mWidth, mHeight);
  InitRect(place);
  PlaceAt(mBuildingRect, yMoveOffset);
  if (!mBuildOrNot) mBuildOrNot = add<BuildOrNot>();
  mBuildOrNot->Init(mUIYOffset);
  // Comes after the buttons are made, because the check also tells them whether building is
  // allowed.
  CheckBuildingOccupancyArea();
  if (mAnim) {
    mAnim->SetLevel(1);
    mAnim->SetIdle();
  }
  hud().OnUnSelect();
  showHints(false);
}

void QELBuilding::ConfirmBuild() {
  operateState(OperateState::Static);
  // CancelMove returns to these rectangles, so they must hold the first confirmed place.
  mOldBuildingRect = mBuildingRect;
  mOldColliderRect = mColliderRect;
  QELCamera::ActiveScene()->ConfirmCreateBuilding(this);
  mCurState = STATE_Upgrade;
  mBuildingData = QELUtility::GetBuildingData(objectID);
  // Both pointers share one record, so the base class and this class see the same changes.
  mObjData = mBuildingData;
  mBuildingData->uniqueID = uID;
  mBuildingData->objectID = objectID;
  mBuildingData->level = mLevel;
  mBuildingData->buildingState = STATE_Upgrade;
  mBuildingData->leftTopPos = cellOf(mBuildingRect);
  mBuildingData->BuildRect = mBuildingRect;
  if (!SnsGlobal::instance()->isEditMode) {
    // The record keeps the moment of completion, not the duration: 60 seconds begun at server time
    // 1000 end at 1060.
    mBuildingData->updateEndTime = mUpgradeTime + serverNow();
  }
  Dirty(true);
  Register(true);
  if (mBuildOrNot) mBuildOrNot->Clear();
  if (mAnim) {
    mAnim->SetLevel(mLevel);
    mAnim->SetInUpdate();
  }
  showHints(true);
}

void QELBuilding::ConfirmBuildPost() {
  // Walls and traps are not selected after being placed, unlike other buildings in the home base.
  const bool inARow = objectID == BID_Wall || isTrap(objectID);
  if (const auto home = BuildMgr(); home && !inARow) {
    Select();
    home->UpdateBuildingOperate();
  }
  QelTut::QelJoinUnionManager::Instance()->ShowJoinUnion(mUpgradeTime);
}

void QELBuilding::CancelBuild() {
  operateState(OperateState::Static);
  if (mBuildOrNot) mBuildOrNot->Clear();
  // No member is used after this call; showHints is a free function and does not need the
  // building.
  QELCamera::ActiveScene()->DestroyObject(this);
  showHints(true);
}

// The step is in building cells, while the collider counts in the finer cells for units: a step of
// one cell shifts it by SubTileCount. The old rectangles stay untouched, so that CancelMove can go
// back and CompleteMove can free them.
void QELBuilding::Move(const MapPos& delta) {
  operateState(OperateState::Moved);
  constexpr int cells = QELUtility::SubTileCount;
  mBuildingRect.leftTop = mBuildingRect.leftTop + delta;
  mColliderRect.leftTop = mColliderRect.leftTop + MapPos{cells * delta.x, cells * delta.y};
  // Rows run against the world's z.
  node().position(node().position() + QELUtility::DeltaMapPosToWorldPos({delta.x, -delta.y}));
  CheckBuildingOccupancyArea();
  showHints(false);
  hud().showBuildingOperate(false);
}

void QELBuilding::CheckBuildingOccupancyArea() {
  // One of several walls does not judge its own place; whoever moves them has decided through
  // canPutDown.
  if (mVolSelected) return TintPlate(mCanPutDown);
  const bool fits = !MapManager::instance()->IsOccupancy(mBuildingRect);
  TintPlate(fits);
  if (mBuildOrNot) mBuildOrNot->canBuild(fits);
}

void QELBuilding::CancelMove() {
  ZVTools::ZVGdb::L("CancelMoveCancelMove");
  operateState(OperateState::Static);
  // The rectangles go back before the node does, since PlaceAt takes its place from them.
  mBuildingRect = mOldBuildingRect;
  mColliderRect = mOldColliderRect;
  PlaceAt(mBuildingRect, yStaticOffset);
  showHints(true);
  hud().ResetBuildingOperate();
}

// Does nothing unless the building is being moved, so a second call is harmless. Afterwards it
// remains selected, and the record is marked for upload.
void QELBuilding::CompleteMove() {
  if (mOperateState != OperateState::Moved) return;
  operateState(OperateState::SelectedAfterMoved);
  const auto paths = AStarPath::instance();
  // The old ground is freed before the new is taken. The two may overlap: moved by one cell, a
  // building three wide shares two columns with its old place, and the reverse order would free
  // these again.
  paths->UpdateGraph(mOldColliderRect, objectID, false);
  paths->UpdateGraph(mColliderRect, objectID, true);
  InitRect(mBuildingRect.leftTop);
  mBuildingData->leftTopPos = cellOf(mBuildingRect);
  Dirty(true);
  if (mAnim) mAnim->EffectPutDown(mWidth);
  // Needs the path graph to know the new place already, since walkers look for their way anew.
  LeadVisitors();
  BuildingAreaManager::instance()->UpdateGraphBuild();
  QuvMusicManager::instance()->PlaySE("13-BuildPutDown");
  showHints(true);
  hud().showBuildingOperate(true);
}

// Whoever was on the way here finds the new place; who would stand inside steps out.
void QELBuilding::LeadVisitors() {
  for (const auto& [uid, object] : QELCamera::ActiveScene()->npcDict()) {
    auto* walker = dynamic_cast<QELAvatar*>(object.get());
    // Only active walkers that have this building as their target are led.
    if (!walker || walker->target() != this || !walker->node().activeInScene()) continue;
    // The collider counts in cells for units, so the walker's position is converted to the same
    // cells.
    const MapPos cell = QELUtility::WorldPosToMapPos(walker->node().position(), OT_Avatar);
    const bool walks = walker->State() == STATE_Move;
    if (mColliderRect.Contain(cell)) {
      const MapPos door = GetBuildPosition(walker->objectID);
      walker->node().position(QELUtility::MapPosToWorldPos(door, OT_Avatar));
      // A walker set down at the door has reached its goal; one that was standing is only moved.
      if (walks) walker->ArriveAtDestination();
    } else if (walks) {
      // Walkers outside the collider look for a new path, while those standing there are left
      // alone.
      walker->TraceSeek();
    }
  }
}
