/*
 * Creates, numbers, files and removes the objects of a scene. A record passes through GetPrefab,
 * NewUid and Register before the new object is initialised and gets its state machine; a building
 * chosen by the player is filed only when ConfirmCreateBuilding is called. The objects lie in
 * dictionaries by group, keyed by unique id, and the lists and searches read from these. Enter,
 * the creation of the records, LateOnCreate and Exit belong in this order, since the id counters
 * and the villagers depend on it.
 */
#include "game/scenes/SceneManager.h"

#include "base/buildings/EmpireCastle.h"
#include "base/buildings/Shrine.h"
#include "base/buildings/TownCenter.h"
#include "base/scene/BuildSceneManager.h"
#include "base/training/AlchemyFactory.h"
#include "base/training/DarkOilFactory.h"
#include "base/training/MilitaryCamp.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "battle/units/Army.h"
#include "battle/units/NPC.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "config/assets/Prefabs.h"
#include "config/pets/PetConf.h"
#include "core/logs/ZVGdb.h"
#include "engine/camera/Layers.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/animation/AnimControl.h"
#include "game/animation/ObjectAnim.h"
#include "game/buildings/BuildingKinds.h"
#include "game/buildings/BuildingTemplates.h"
#include "game/map/AStarPath.h"
#include "game/map/MapManager.h"
#include "game/objects/AvatarData.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/RandomManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "pets/collection/PetItem.h"
#include "pets/fighting/PetData.h"
#include "scripting/QelCsProxy.h"
#include "tutorial/TutRoot.h"
#include "ui/dialogs/CloudFadeUI.h"

DESCRIBE_ENUM(GemEventType) {
  MEMBERS(None, Build, Upgrade, Train, Research, FreeUp, FindOpponent, Repair, RepairAll);
}

DESCRIBE(SceneManager, Component) { PARTS(vipShip, root, gemExchangeResDelegate); }

namespace {

constexpr int timedTrapOffset = 50;  // the plain trap lies so far below its timed one

bool isUnit(int id) { return isTroop(id) || isHero(id) || isPet(id); }

std::string missing(int objectID) {
  return enumText(QELObjectID(objectID)) + " is not found in SceneManager prefabs!!!";
}

// Gathers the objects of class T in the order of the given dictionaries; empty entries fail the
// cast and drop out. The result is a copy, so a caller may add or destroy objects while going
// through it.
template <class T>
std::vector<Ref<T>> listed(std::initializer_list<const SceneManager::ObjectDict*> dicts) {
  std::vector<Ref<T>> all;
  for (const SceneManager::ObjectDict* dict : dicts) {
    for (const auto& [uid, object] : *dict) {
      if (T* found = dynamic_cast<T*>(object.get())) all.emplace_back(found);
    }
  }
  return all;
}

// A replay with events tells who the defender's units are.
bool namesUnits() {
  const auto replay = ReplayManager::instance();
  return replay && replay->hasRcEvents;
}

}  // namespace

Ref<Node> SceneManager::Selected() const { return mSelected; }

void SceneManager::Selected(Node* object) { mSelected = object; }

// Shared by every scene manager, which is why onWake fills it only while it is empty.
Dictionary<QELObjectID, Ref<QELObject>>& SceneManager::mDictPrefabs() {
  static Static<Dictionary<QELObjectID, Ref<QELObject>>> templates;
  return *templates;
}

void SceneManager::onWake() {
  const Prefabs* list = get<Prefabs>();
  if (!mDictPrefabs().empty() || !list) return;
  for (const Ref<QELObject>& prefab : list->prefabs) {
    if (prefab) mDictPrefabs().add(prefab->objectID, prefab);
  }
}

void SceneManager::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) {
  mPlayerData = PlayerManager::instance()->Player;
  mOpponentData = PlayerManager::instance()->Opponent;
  for (const auto& record : records) {
    if (!record) continue;
    // Each record has its own guard, so one that throws costs its own object and the rest of the
    // base still appears.
    guarded("creating object " + std::to_string(record->objectID), [&] { OnCreate(record); });
  }
}

// Has to run after the records are created: villagers need a building to start from, and buildings
// are told to enter once the others are in place.
void SceneManager::LateOnCreate() {
  if (dynamic_cast<BuildSceneManager*>(this))
    guarded("creating the villagers", [this] { CreateFarmer(); });
  for (const Ref<QELBuilding>& building : GetBuildingList()) {
    if (!building) continue;
    MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, building->uID, building->uID, 0);
  }
  CloudFadeUI::instance()->FadeOut();
}

void SceneManager::RevertBuilding() {
  if (!mSelected) return;
  QELBuilding* building = mSelected->get<QELBuilding>();
  // A building that was picked up but not put down goes back first, and then the path graph is
  // updated with its old area. Without that the graph would not match the map.
  if (building && building->operateState() == QELBuilding::OperateState::Moved) {
    mSelected->send("CancelMove");
    MapManager::instance()->UpdateGraph(building, building->OldBuildingRect(), true);
  }
  mSelected->send("UnSelect");
}

void SceneManager::OnContinuePress(Node* /*object*/, Vec3 /*point*/) {}

void SceneManager::OnRelease() {}

// The input and event methods here are neutral defaults; this one reports that the drag was not
// used.
bool SceneManager::OnDrag(Node* /*object*/, Vec3 /*point*/) { return false; }

void SceneManager::Enter() {
  // Starts at 0 because NewUid raises the counter past the ids found in the records.
  refUID_Building = 0;
  QELCamera::instance()->Reset(1);
  RandomManager::instance()->Reset();
  if (vipShip) vipShip->active(false);
}

void SceneManager::Exit() {
  Clear();
  // The next unit gets AVATAR_UID_MIN + 1, which GetObjectFromID needs to tell units from
  // buildings.
  refUID_Avatar = AVATAR_UID_MIN;
}

void SceneManager::FindOpponent() {}

void SceneManager::EventGemExchangeRes(Resource /*resource*/, int /*gemNum*/, int /*resourceNum*/) {
}

void SceneManager::OnSupportCall(int /*armyID*/, int /*level*/, int /*count*/, Vec3 /*origin*/,
                                 bool /*friendly*/) {}

void SceneManager::AddBuildToDict(QELBuilding* /*building*/) {}

void SceneManager::AttachHomeStateMachine(QELObject* /*object*/) {}

bool SceneManager::InPetBossMode() const { return false; }

void SceneManager::AddBattlePetCount() {}

Ref<QELObject> SceneManager::OnCreate(const std::shared_ptr<ObjectData>& record) {
  const auto* const pet = dynamic_cast<const QelPet::PetData*>(record.get());
  // Checked before anything is created, because NewUid reads the pet's table entry without asking
  // again.
  if (pet && !pet->BattleCnf()) {  // pets of other players, too
    Log::error("no table has the pet {:?}", pet->item ? pet->item->pet_id : "");
    return nullptr;
  }
  return OnCreate(record, GetPrefab(*record, record->level));
}

Ref<QELObject> SceneManager::OnCreate(const std::shared_ptr<ObjectData>& record,
                                      QELObject* prefab) {
  if (!prefab) {
    Log::error("{}", missing(record->objectID));
    return nullptr;
  }
  // It wakes at the top of the scene: the root may be hidden.
  Node* made = Node::instantiate(&prefab->node(), node().position());
  // Without a root the object stays at the top of the scene.
  if (root) made->parent(root);
  QELObject* object = made->get<QELObject>();
  // The id goes into the record as well as the object, and must be set before Register uses it as
  // the key.
  record->uniqueID = object->uID = NewUid(*record);
  if (!Register(*object, *record)) {
    Log::error("the record of {} repeats the unique id {}", enumText(QELObjectID(record->objectID)),
               object->uID);
    // Destroyed directly and not through DestroyObject, since the entry under this id belongs to
    // another object.
    made->destroy();
    return nullptr;
  }
  // In a virtual scene or the build scene the objects belong to the player, otherwise to the
  // opponent.
  const bool ofPlayer = inVirtualScene() || QELCamera::ActiveScene<BuildSceneManager>();
  const auto& owner =
      ofPlayer ? PlayerManager::instance()->Player : PlayerManager::instance()->Opponent;
  try {
    object->Init(record, owner);
  } catch (...) {  // a unit that no table knows
    DestroyObject(object);
    // Passed on after the half-made object is gone, so that the guard around the record can deal
    // with it.
    throw;
  }
  AttachStateMachine(object);
  if (Army* army = dynamic_cast<Army*>(object);
      army && QELCamera::ActiveScene<HighLimitSceneManger>()) {
    TellFlamenReseek(army);
  }
  QuvLua::QelCsProxy::Instance()->OnObjectInitLater(object, owner);
  return object;
}

// Buildings keep their ids. Units get new ones, except in a replay, which knows them by the old;
// those that come with the base get the same ones again, as long as no event names them.
int SceneManager::NewUid(const ObjectData& record) {
  // A pet's id is worked out from its side, its kind and whether it follows, so the counters are
  // not touched.
  if (const auto* pet = dynamic_cast<const QelPet::PetData*>(&record)) {
    return GetBattlePetUid(pet->friend_, pet->BattleCnf()->objectID, pet->IsFollow());
  }
  if (dynamic_cast<const AvatarData*>(&record)) {
    const bool villager = record.objectID == AID_Farmer || record.objectID == AID_Worker ||
                          record.objectID == BID_SmallCastle;
    // Villagers are numbered anew even in a replay. A unit without an id keeps 0 if the replay has
    // events, and Register then files it by kind.
    const bool known = IsRealReplay() && !villager && (record.uniqueID != 0 || namesUnits());
    return known ? record.uniqueID : ++refUID_Avatar;
  }
  if (record.uniqueID != 0) {
    // Keeps the counter at the highest id seen. After the ids 5 and 3 it stands at 5, and a record
    // without an id gets 6.
    refUID_Building = std::max(refUID_Building, record.uniqueID);
    return record.uniqueID;
  }
  ++refUID_Building;
  // Rally points are shifted into a range of their own, but the counter goes on unshifted: counter
  // 6 gives RALLY_POINT_UID_MIN + 6, and the next building gets 7.
  return record.objectID == BID_RallyPoint ? refUID_Building + RALLY_POINT_UID_MIN
                                           : refUID_Building;
}

// False when a replay has the id already.
bool SceneManager::Register(QELObject& object, const ObjectData& record) {
  const auto* unit = dynamic_cast<const AvatarData*>(&record);
  // Records that are not units count as friendly; the side matters only for units.
  ObjectDict& dict = GetDictFromType(record.objectID, !unit || unit->friend_);
  if (!IsRealReplay()) {
    // Outside a replay a later object with the same id takes over the entry.
    dict[object.uID] = &object;
    return true;
  }
  // The defender's units go by their kind until the replay renames them.
  const bool unnamed = unit && object.uID == 0 && !unit->friend_;
  // Unlike the assignment above, add refuses a key that is taken, and the caller then destroys the
  // newcomer.
  return dict.add(unnamed ? record.objectID : object.uID, &object);
}

// Starts the placing of a new building. It has no record and is not filed yet; until
// ConfirmCreateBuilding the flag marks it as unplaced.
Ref<QELObject> SceneManager::OnCreate(int objectID, const MapPos& cell) {
  const Ref<QELObject> prefab = GetPrefab(objectID, 0);
  if (!prefab) return nullptr;
  Node* made = Node::instantiate(&prefab->node(), node().position());
  if (root) made->parent(root);
  // A building still waiting to be placed is cancelled, while one that already stands is only put
  // back and deselected. This must happen before the selection moves to the new one.
  if (Selected() && mCreateBuildingFromUI) {
    Selected()->send("CancelBuild");
  } else {
    RevertBuilding();
  }
  mCreateBuildingFromUI = true;
  Selected(made);
  QELObject* object = made->get<QELObject>();
  AttachStateMachine(object);
  // Sent last, so that the state machine is attached when the building receives its cell.
  made->send("Build", cell);
  return object;
}

// Makes a copy for display only: its components are switched off, it moves to the pop-up layer,
// and it gets neither an id nor an entry in a dictionary.
Ref<Node> SceneManager::OnCreate(int objectID, int level) {
  const Ref<QELObject> prefab = GetPrefab(objectID, level);
  if (!prefab) {
    ZVTools::ZVGdb::W(missing(objectID));
    return nullptr;
  }
  Node* copy = Node::instantiate(&prefab->node(), node().position());
  for (Component* component : copy->components()) component->enabled(false);
  copy->setLayer(Layers::Pop);
  if (!copy->get<QELBuilding>()) return copy;
  for (Node* part : copy->children()) {
    // Of a building only the model is shown, turned to its neutral rotation and set to the look of
    // the wanted level.
    const bool model = part->name == "BuildingRoot";
    part->active(model);
    if (!model) continue;
    part->localRotation({});
    if (ObjectAnim* anim = part->get<ObjectAnim>()) {
      anim->SetLevel(level);
      anim->SetIdle();
    }
  }
  return copy;
}

void SceneManager::ConfirmCreateBuilding(QELObject* building) {
  // With the counter at 6 a new building gets 7, and the next line moves the counter to 7. A
  // building that has an id keeps it.
  if (building->uID == 0) building->uID = refUID_Building + 1;
  refUID_Building = std::max(refUID_Building, building->uID);
  GetDictFromType(building->objectID, true).add(building->uID, building);
  // From here on the next purchase puts this building back instead of cancelling it.
  mCreateBuildingFromUI = false;
}

void SceneManager::DestroyObject(QELObject* object) {
  ObjectDict& dict = GetDictFromType(object->objectID, true);
  // The entry is removed only if it holds this very object. An unplaced building, or one whose id
  // belongs to another, leaves the dictionary and the map alone.
  if (dict.get(object->uID) == object) {
    dict.remove(object->uID);
    // In a battle whatever is destroyed keeps its place.
    auto* building = dynamic_cast<QELBuilding*>(object);
    if (building && !dynamic_cast<HighLimitSceneManger*>(this)) building->LeaveMap();
  }
  object->node().destroy();
}

Ref<QELObject> SceneManager::GetPrefab(int objectID, int level) {
  // Templates listed in the scene come first, then the building templates; both ignore the level.
  // Spells, pets and troops are looked up by level.
  if (const Ref<QELObject>* listed = mDictPrefabs().find(QELObjectID(objectID))) return *listed;
  if (const Ref<QELObject> building = BuildingTemplates::of(objectID)) return building;
  const Node* found = nullptr;
  if (isSpell(objectID)) {
    found = QELUtility::GetMagicPrefab(QELObjectID(objectID), level);
  } else if (isPet(objectID)) {
    found = GetPetPrefab(objectID, level);
  } else {
    found = QELUtility::GetArmyPrefab(QELObjectID(objectID), level);
  }
  // May be empty, and callers have to check for it before they instantiate.
  return found ? found->get<QELObject>() : nullptr;
}

Ref<QELObject> SceneManager::GetPrefab(const ObjectData& record, int level) {
  return GetPrefab(record.objectID, level);
}

void SceneManager::CreateFarmer() {
  for (int i = 0; i < FARMER_COUNT; ++i) {
    const Ref<QELBuilding> start = GetFarmerTarget();
    // If one villager finds no building, the next would not either, so the loop ends.
    if (!start) return;
    const auto record =
        std::make_shared<AvatarData>(AID_Farmer, 1, start->GetBuildPosition(AID_Farmer), true);
    const Ref<QELObject> farmer = OnCreate(record);
    if (!farmer) return;
    // LateOnCreate sends this message to buildings only, so each villager gets it here.
    MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, farmer->uID, farmer->uID, 0);
  }
}

Ref<QELBuilding> SceneManager::GetFarmerTarget() {
  // Walls, traps, rally points and defence posts are left out as places to start from.
  auto targets = listed<QELBuilding>(
      {&mDictHut, &mDictResource, &mDictDefense, &mDictOther, &mDictNatural, &mDictDecoration});
  std::erase_if(targets, [](const Ref<QELBuilding>& building) { return building->IsHide(); });
  // The random index below needs at least one entry.
  if (targets.empty()) return nullptr;
  return targets[Random::below(0, static_cast<int>(targets.size()))];
}

void SceneManager::ClearHelper(ObjectDict& dict) {
  for (const auto& [uid, object] : dict) {
    if (!object) continue;
    const auto* unit = dynamic_cast<const QELAvatar*>(object.get());
    // Units other than NPCs release their materials first, while their animation still exists.
    if (unit && !dynamic_cast<const NPC*>(unit) && unit->anim()) {
      unit->anim()->ClearMaterials();
    }
    object->node().destroy();
  }
  // Emptied after the loop, since removing entries inside it would upset the iteration.
  dict.clear();
}

// A dictionary added to the class has to be listed here too, or its objects would outlast the
// scene. The shared path, map and message data are emptied afterwards, so the next scene does not
// find ids from this one.
void SceneManager::Clear() {
  for (ObjectDict* dict :
       {&mDictHut, &mDictResource, &mDictDefense, &mDictWall, &mDictOther, &mDictArmy,
        &mDictEnemyArmy, &mDictNpc, &mDictNatural, &mDictDecoration, &mDictTrap, &mDictRallyPoint,
        &mDictDefensePost, &mDictBattleArmy, &mDictBattleEnemyArmy, &mDictMagic}) {
    ClearHelper(*dict);
  }
  AStarPath::instance()->Clear();
  MapManager::instance()->Clear();
  MessageRouter::instance()->Clear();
}

SceneManager::ObjectDict& SceneManager::GetDictFromType(int objectID, bool friendly) {
  // Units are split by side, and RealArmyDict picks the battle dictionaries in a real replay.
  if (isUnit(objectID)) return friendly ? RealArmyDict() : RealEnemyArmyDict();
  if (isSpell(objectID)) return mDictMagic;
  // The small castle has a building's id but is kept with the villagers, so it must be caught
  // before the lookup by building kind.
  if (objectID == AID_Farmer || objectID == AID_Worker || objectID == BID_SmallCastle) {
    return mDictNpc;
  }
  return this->*BuildingKind::of(objectID).group;
}

Ref<QELObject> SceneManager::GetObjectFromID(int uid, bool isNpc) {
  // In a replay villagers take ids from the counter while other units keep recorded ones, so the
  // two can coincide. Villagers are therefore searched only on request.
  const bool withNpcs = isNpc || !IsRealReplay();
  const auto search = [uid](std::initializer_list<ObjectDict*> dicts) -> Ref<QELObject> {
    for (ObjectDict* dict : dicts) {
      if (const Ref<QELObject>* found = dict ? dict->find(uid) : nullptr) return *found;
    }
    return nullptr;
  };
  // The first counted unit has AVATAR_UID_MIN + 1, so the border itself falls to the buildings.
  // Rally point ids must not pass the border, since their dictionary is searched only below.
  if (uid > AVATAR_UID_MIN) {
    return search({&mDictArmy, withNpcs ? &mDictNpc : nullptr, &mDictEnemyArmy, &mDictBattleArmy,
                   &mDictBattleEnemyArmy, &mDictMagic});
  }
  return search({&mDictHut, &mDictResource, &mDictDefense, &mDictWall, &mDictOther, &mDictNatural,
                 &mDictDecoration, &mDictTrap, &mDictRallyPoint, &mDictDefensePost});
}

SceneManager::Objects SceneManager::GetObjectsFromType(int objectID, bool friendly) {
  Objects all = listed<QELObject>({&GetDictFromType(objectID, friendly)});
  // One dictionary holds many kinds, so the others are dropped from the copy; the dictionary is
  // unchanged.
  std::erase_if(all, [&](const Ref<QELObject>& object) { return object->objectID != objectID; });
  return all;
}

SceneManager::Objects SceneManager::GetBuilding(int objectID) {
  // The side has no effect on buildings; true is passed just to fill the argument.
  return GetObjectsFromType(objectID, true);
}

int SceneManager::GetBuildingCount(int objectID) {
  return static_cast<int>(GetBuilding(objectID).size());
}

std::vector<Ref<QELBuilding>> SceneManager::GetBuildingList() {
  auto all = GetBattleBuildingList();
  const auto others = GetUnBattleBuildingList();
  all.insert(all.end(), others.begin(), others.end());
  return all;
}

std::vector<Ref<QELBuilding>> SceneManager::GetBattleBuildingList() {
  return listed<QELBuilding>({&mDictHut, &mDictResource, &mDictDefense, &mDictWall, &mDictOther});
}

std::vector<Ref<QELBuilding>> SceneManager::GetUnBattleBuildingList() {
  return listed<QELBuilding>(
      {&mDictNatural, &mDictDecoration, &mDictTrap, &mDictRallyPoint, &mDictDefensePost});
}

std::vector<Ref<QELAvatar>> SceneManager::GetAvatarList() {
  // This is the unit list that includes the villagers; the two lists below leave them out.
  return listed<QELAvatar>(
      {&mDictArmy, &mDictNpc, &mDictEnemyArmy, &mDictBattleArmy, &mDictBattleEnemyArmy});
}

std::vector<Ref<QELAvatar>> SceneManager::GetArmyList() {
  // Reads both the plain and the battle dictionary, so callers need not know whether a replay is
  // running.
  return listed<QELAvatar>({&mDictArmy, &mDictBattleArmy});
}

std::vector<Ref<QELAvatar>> SceneManager::GetEnemyArmyList() {
  return listed<QELAvatar>({&mDictEnemyArmy, &mDictBattleEnemyArmy});
}

Dictionary<QELObjectID, int> SceneManager::GetBuildingOverview() {
  Dictionary<QELObjectID, int> counts;
  for (const Ref<QELBuilding>& building : GetBuildingList()) {
    const bool timed = enumText(building->objectID).find("_Time") != std::string::npos;
    // Timed traps are counted with their plain kind by taking 50 off the id. Two plain traps and
    // one timed trap give a count of 3 under the plain id.
    ++counts[QELObjectID(building->objectID - (timed ? timedTrapOffset : 0))];
  }
  return counts;
}

// Finds the first building with this id in mDictOther and remembers it. While none exists nothing
// is cached, so a building added later is still found.
template <class T>
Ref<T> SceneManager::firstOf(Ref<T>& cached, int objectID) {
  if (cached) return cached;
  for (const auto& [uid, object] : mDictOther) {
    if (!object || object->objectID != objectID) continue;
    cached = dynamic_cast<T*>(object.get());
    break;
  }
  return cached;
}

Ref<TownCenter> SceneManager::townCenter() { return firstOf(mTownCenter, BID_TownCenter); }

Ref<Shrine> SceneManager::shrine() { return firstOf(mShrine, BID_Shrine); }

Ref<AlchemyFactory> SceneManager::alchemyFactory() {
  return firstOf(mAlchemyFactory, BID_AlchemyFactory);
}

Ref<::DarkOilFactory> SceneManager::DarkOilFactory() {
  return firstOf(mDarkOilFactory, BID_DarkOilFactory);
}

Ref<EmpireCastle> SceneManager::empireCastle() { return firstOf(mEmpireCastle, BID_EmpireCastle); }

std::vector<Ref<MilitaryCamp>> SceneManager::militaryCampList() {
  return listed<MilitaryCamp>({&mDictOther});
}

bool SceneManager::IsRealReplay() const {
  // A replay shown in the tutorial does not count: its units get fresh ids and go into the plain
  // dictionaries.
  return fastCast<const ReplaySceneManager>(this) && !TutRoot::sTutorialMode();
}

SceneManager::ObjectDict& SceneManager::RealArmyDict() {
  return IsRealReplay() ? mDictBattleArmy : mDictArmy;
}

SceneManager::ObjectDict& SceneManager::RealEnemyArmyDict() {
  return IsRealReplay() ? mDictBattleEnemyArmy : mDictEnemyArmy;
}

void SceneManager::UpdateButtonDownPos(Vec3 point) {
  // Stores the map cell under the press, measured as for a building, and not the world point.
  mOrginalSelectPos = QELUtility::WorldPosToMapPos(point, OT_Building);
}
