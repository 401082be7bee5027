/*
 * Runs one editing session of a base layout. It copies the buildings and rally points of the
 * player's city onto cards, asks the server for the layout stored for the current mode, and takes
 * each copy that the layout names off its card and onto the placed list. The mode has to be set
 * before Update acts on Enter, since it picks the request. mState gates the rest: saving, checking
 * and applying work only in Build, which the arriving layout sets. Saves read the buildings from
 * the editor's scene, not from the lists kept here.
 */
#include "base_ui/layout_editor/VirtualSceneSimulator.h"

#include "alliance/war/GetUnionWarDataEvent.h"
#include "base/buildings/LuaGiftBuilding.h"
#include "base/nature/QELNatural.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base_ui/layout_editor/CustomMapSceneManager.h"
#include "base_ui/layout_editor/GetHomeMapSettingEvent.h"
#include "base_ui/layout_editor/SaveHomeMapSettingEvent.h"
#include "battle/hero_posts/RallyPointData.h"
#include "core/json/JsonDataReflector.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/buildings/BuildingData.h"
#include "game/buildings/QELBuilding.h"
#include "game/map/MapManager.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "heroes/data/HeroData.h"
#include "l10n/LangMappingKeys.h"
#include "modes/championship/GetChampionshipDataEvent.h"
#include "net/requests/AskBackend.h"
#include "scripting/QelCsProxy.h"

namespace ZVTools {

using namespace Championship;

DESCRIBE(VirtualSceneSimulator::BuildCardData) { FIELDS(level, rune_level, type, data); }

DESCRIBE(VirtualSceneSimulator::LocalBuildData) { FIELDS(objectID, uniqueID, leftTopPos, heroId); }

DESCRIBE(VirtualSceneSimulator, ASimulator) {}

DESCRIBE_ENUM(VirtualSceneSimulator::VSSk) { MEMBERS(None, Enter, WaitingData, Build, Done, Exit); }

DESCRIBE_ENUM(VirtualSceneSimulator::MapMode) { MEMBERS(None, Home, EWar, Championship); }

// An emptied card matches nothing. Two buildings of one kind at level 5 with the same rune share a
// card; a third at level 6 starts another.
bool VirtualSceneSimulator_BuildCardData::SameBuildTypeAndLevel(const ObjectData& srcDt) const {
  return !data.empty() && type == srcDt.objectID && level == srcDt.level &&
         rune_level == srcDt.rune_level();
}

namespace {

// Gives back false so that a caller can tell the player and fail in one statement.
bool refuse() {
  showTip(Conf::LangMappingKeys::EWar_PutAllBuildingHint());
  return false;
}

// Those that the player has laid out, all at once; none outside the editor.
std::optional<std::vector<Ref<QELBuilding>>> editedBuildings() {
  const auto editor = QELCamera::ActiveScene<CustomMapSceneManager>();
  if (!editor) return std::nullopt;
  // Runs before the list is read, on every call, so even the const IsMapPerfect acts on the scene.
  editor->ShowAllSaved();
  return editor->GetBuildingList();
}

bool isMoving(const Ref<QELBuilding>& building) {
  return building->operateState() == QELBuilding::OperateState::Moved;
}

// The values that a copy takes over: no lists and no references.
bool isPlain(const ValueType& type) {
  return type.kind == Kind::Bool || type.kind == Kind::Int || type.kind == Kind::Float ||
         type.kind == Kind::Enum;
}

}  // namespace

// The slot goes only into the requests of Home mode; the two war modes ignore it.
void VirtualSceneSimulator::SetMapMode(MapMode md, int slot) {
  mMode = md;
  mSlot = slot;
}

// Only notes what is wanted; the copying and the request start with the next Update. The delegate
// is kept and called once the stored layout has come.
void VirtualSceneSimulator::SetToEnter(const CardsDlg& dlg) {
  mDlgCards = dlg;
  Active(true);
  mState = VSSk::Enter;
}

// Cards and placed buildings stay in memory until the next session clears them.
void VirtualSceneSimulator::SetToExit() {
  mState = VSSk::Exit;
  mMode = MapMode::None;
}

void VirtualSceneSimulator::Update() {
  if (mState == VSSk::Enter) OnEnter();
}

// The cards have to be filled first: the answer to the request takes its buildings out of them.
void VirtualSceneSimulator::OnEnter() {
  LoadDataFromBuildScene();
  LoadMapFromServer();
}

void VirtualSceneSimulator::LoadDataFromBuildScene() {
  mBldCards.clear();
  const Ref<BuildSceneManager> base = ownCity();
  for (const Ref<QELBuilding>& building : base->GetBuildingList()) {
    // Natural objects and gift buildings get no card, so they can't be placed and IsMapPerfect
    // doesn't wait for them.
    const bool isPlayers = !dynamic_cast<QELNatural*>(building.get()) &&
                           !dynamic_cast<QuvLua::LuaGiftBuilding*>(building.get());
    if (isPlayers) AddToCards(CopyProperties(*building->BuildingData()));
  }
  // The copies are still RallyData, which the later search by hero depends on.
  for (const auto& rally : base->RallyHeroes()) AddToCards(CopyProperties(*rally));
}

// Three walls with rune 0, two of level 8 and one of level 9, end up as two cards holding 2 and 1
// records.
void VirtualSceneSimulator::AddToCards(const std::shared_ptr<ObjectData>& record) {
  const auto card = std::ranges::find_if(
      mBldCards, [&](const auto& known) { return known->SameBuildTypeAndLevel(*record); });
  if (card != mBldCards.end()) {
    (*card)->data.push_back(record);
    return;
  }
  const auto made = std::make_shared<BuildCardData>();
  made->type = QELObjectID(record->objectID);
  made->level = record->level;
  made->rune_level = record->rune_level();
  made->data = {record};
  mBldCards.push_back(made);
}

// A copy of the record's own class.
std::shared_ptr<ObjectData> VirtualSceneSimulator::CopyProperties(const ObjectData& record) {
  // typeid looks at the object behind the reference, so a rally point is made as RallyData and
  // keeps its hero.
  const Type& type = Type::required(typeid(record));
  const std::shared_ptr<void> made = type.make();
  // The address of the whole object, which can differ from that of its ObjectData part; the fields
  // are read relative to the whole.
  const void* const source = dynamic_cast<const void*>(&record);
  for (const Field& field : type.fields) {
    if (isPlain(*field.type)) field.set(made.get(), field.get(source));
  }
  // The pointer shares ownership of the whole object but points at its ObjectData part, so the
  // right class is destroyed in the end.
  return {made, static_cast<ObjectData*>(type.cast(made.get(), typeOf<ObjectData>()))};
}

// A heroId of 0 marks an ordinary building.
VirtualSceneSimulator::LocalBuildData VirtualSceneSimulator::CopyToLocal(const ObjectData& record) {
  const auto* const rally = dynamic_cast<const RallyData*>(&record);
  return {record.objectID, record.uniqueID, record.leftTopPos, rally ? rally->heroId : 0};
}

// The further arguments follow the player's GUID in the request; Home mode adds its slot this way.
// The answers of all modes are read alike.
template <class Request, class... Args>
void VirtualSceneSimulator::Load(const Args&... args) {
  askBackend(this, requestWith<Request>(player().GUID, args...), [this](const auto& answered) {
    ReadyForCustomMap(answered->ServerMapData()->mapSetting);
  });
}

// Takes the editor's buildings without checking that there are any to read, so callers must have
// made sure that the editor's scene is active. The action runs when the answer comes, not when the
// request is sent.
template <class Request, class... Args>
void VirtualSceneSimulator::Save(const Action& saved, const Args&... args) {
  const auto request = requestWith<Request>(player().GUID, *ConvertToLocalBuildData(), args...);
  askBackend(this, request, [saved](const auto&) { saved(); });
}

// Without a mode the state stays Enter, so the next Update copies the city and tries again.
void VirtualSceneSimulator::LoadMapFromServer() {
  if (mMode == MapMode::None) return;
  if (mMode == MapMode::Home) Load<GetHomeMapSettingEvent>(mSlot);
  if (mMode == MapMode::EWar) Load<GetEWarMapSettingEvent>();
  if (mMode == MapMode::Championship) Load<GetChampionshipMapSettingEvent>();
  // Leaving Enter keeps the next Update from sending the request a second time.
  mState = VSSk::WaitingData;
}

// Splits the copies in two: those with a stored place go to mLocalBlds, the rest stay on their
// cards. With three equal buildings and two of them in the layout, the card keeps one.
void VirtualSceneSimulator::ReadyForCustomMap(const LayoutList& map) {
  mLocalBlds.clear();
  for (const auto& row : map) {
    // An empty row or one outside the map is dropped, so its building remains on the card to be
    // placed by hand.
    if (!row || MapManager::IsBuildOutOfMap(row->leftTopPos, 1, 1)) continue;
    // Nothing is found for a building that the city no longer has, nor for a second row naming the
    // same one, as the first has already taken it.
    if (const auto record = RemovedBuildDataFromCards(*row)) mLocalBlds.push_back(record);
  }
  mState = VSSk::Build;
  // Called after the state has changed, so that the receiver already finds HasLayout true.
  mDlgCards(mBldCards, mLocalBlds);
}

// A rally point is known by its hero. Other buildings get the number of one that is gone, so their
// kind has to fit, too.
std::shared_ptr<ObjectData> VirtualSceneSimulator::RemovedBuildDataFromCards(
    const LocalBuildData& row) {
  for (const auto& card : mBldCards) {
    const auto record = std::ranges::find_if(card->data, [&](const auto& one) {
      const auto* const rally = dynamic_cast<const RallyData*>(one.get());
      // With a hero set, the hero alone decides and the numbers are not compared. A rally point
      // without one falls through to the test below.
      if (rally && rally->heroId > 0) return rally->heroId == row.heroId;
      return one->uniqueID == row.uniqueID && one->objectID == row.objectID;
    });
    if (record == card->data.end()) continue;
    // The pointer is copied before the erase, which would otherwise release the record and leave
    // the iterator invalid.
    const std::shared_ptr<ObjectData> found = *record;
    card->data.erase(record);
    found->leftTopPos = row.leftTopPos;
    return found;
  }
  return nullptr;
}

// Contains only what stands in the editor; buildings still on cards are left out.
std::optional<JsonList> VirtualSceneSimulator::ConvertToLocalBuildData() const {
  const auto buildings = editedBuildings();
  if (!buildings) return std::nullopt;
  LayoutList layout;
  for (const Ref<QELBuilding>& building : *buildings) {
    layout.push_back(std::make_shared<LocalBuildData>(CopyToLocal(*building->BuildingData())));
  }
  return VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(layout);
}

// Before the stored layout has come, there is nothing that could take its place.
bool VirtualSceneSimulator::SaveMapToServer(const Action& saved) {
  const auto buildings = editedBuildings();
  if (!buildings || mState != VSSk::Build) return false;
  // One building still in the Moved state holds back the whole save.
  if (std::ranges::any_of(*buildings, isMoving)) return refuse();
  if (mMode == MapMode::Home) Save<SaveHomeMapSettingEvent>(saved, mSlot);
  if (mMode == MapMode::EWar) Save<SaveEWarMapSettingEvent>(saved);
  if (mMode == MapMode::Championship) Save<SaveChampionshipMapSettingEvent>(saved);
  return true;
}

// Without an editor or a loaded layout it fails silently; the tip appears only when the layout
// itself is unfinished.
bool VirtualSceneSimulator::IsMapPerfect() const {
  const auto buildings = editedBuildings();
  if (!buildings || mState != VSSk::Build) return false;
  // Emptied cards stay in the list, so their contents are tested and not the list's size. The
  // delegate was given these same card objects, so what its receiver takes off them counts here.
  const bool isDone =
      std::ranges::all_of(mBldCards, [](const auto& card) { return card->data.empty(); }) &&
      std::ranges::none_of(*buildings, isMoving);
  return isDone || refuse();
}

// Home mode has no such request and is turned down before the check, without a tip. The session
// goes on afterwards, as no exit is passed along.
bool VirtualSceneSimulator::SaveAndApplyToServer() {
  if (mMode == MapMode::Home || !IsMapPerfect()) return false;
  SendToApply({});
  return true;
}

void VirtualSceneSimulator::SendToApply(const Action& applied) {
  if (mMode == MapMode::EWar) Save<SaveAndApplyEWarMapSettingEvent>(applied);
  if (mMode == MapMode::Championship) Save<SaveAndApplyChampionshipMapSettingEvent>(applied);
}

// A layout for the war is left when the server has it: a refusal costs no work.
bool VirtualSceneSimulator::ApplyCurrentMapToBuildScene(const Action& leave) {
  if (!IsMapPerfect()) return false;
  std::vector<MapRect> rects;
  // IsMapPerfect has just found the editor, so there is a value to take.
  const std::vector<Ref<QELBuilding>> edited = editedBuildings().value();
  for (const Ref<QELBuilding>& building : edited) {
    rects.push_back(building->BuildingRect());
  }
  if (QuvLua::QelCsProxy::Instance()->HasOverlapBuildings(rects)) return refuse();
  // Holds its own copy of leave, because in the war modes it runs after this method has returned.
  const Action exit{this, [this, leave] {
                      SetToExit();
                      leave();
                    }};
  if (mMode == MapMode::EWar || mMode == MapMode::Championship) {
    SendToApply(exit);
  } else {
    // Saving and applying both read the editor's buildings, so they come before the exit, which
    // may take the player out of that scene. Neither waits for the server.
    Save<SaveHomeMapSettingEvent>({}, mSlot);
    ApplyToHome();
    exit();
  }
  return true;
}

// Carries the new positions over to the real city. Rally points go to their hero, found by heroId;
// other buildings are matched by uniqueID. What the city or the player no longer has is skipped.
void VirtualSceneSimulator::ApplyToHome() {
  const Ref<BuildSceneManager> base = ownCity();
  const std::vector<Ref<QELBuilding>> own = base->GetBuildingList();
  const std::vector<Ref<QELBuilding>> laidOut = editedBuildings().value();
  for (const Ref<QELBuilding>& edited : laidOut) {
    const ObjectData& record = *edited->BuildingData();
    if (const auto* const rally = dynamic_cast<const RallyData*>(&record)) {
      const auto* const hero = player().heroDict.find(QELObjectID(rally->heroId));
      if (!hero) continue;
      (*hero)->defencePos = rally->leftTopPos;
      (*hero)->IsDirty(true);
      continue;
    }
    const auto building = std::ranges::find(
        own, record.uniqueID, [](const auto& one) { return one->BuildingData()->uniqueID; });
    if (building == own.end()) continue;
    ObjectData& standing = *(*building)->BuildingData();
    // Only buildings that really moved are marked dirty: one standing at 1210 and laid out at 1210
    // is left alone.
    if (standing.leftTopPos == record.leftTopPos) continue;
    standing.leftTopPos = record.leftTopPos;
    (*building)->Dirty(true);
  }
  // Once, after all positions are in.
  base->ApplyLocalMap();
}

// True only says that the request was handed over; neither the state nor the cards change.
bool VirtualSceneSimulator::GetEWarMap() {
  const auto request = std::make_shared<EWarGetMapDataEvent>();
  request->SetTargetUid(player().GUID);
  askInBackground(request);
  return true;
}

}  // namespace ZVTools
