/*
 * Holds SceneManager's description with its three parts, and definitions for selection, press and
 * drag input, creating objects and looking them up. Each body is the NOT_BUILT() macro alone, and
 * the parameter names stand as comments because no body reads them. Methods with a result have no
 * return statement, so control must not come back from the macro. What callers can tell from here
 * lies in the signatures: the vectors come back by value, the dictionaries behind the Dict methods
 * by reference.
 */
#include "game/SceneManager.h"

#include "base/DarkOilFactory.h"

// The names stand in the order of the header's values, from None at 0 to RepairAll at 8.
DESCRIBE_ENUM(GemEventType) {
  MEMBERS(None, Build, Upgrade, Train, Research, FreeUp, FindOpponent, Repair, RepairAll);
}

DESCRIBE(SceneManager, Component) { PARTS(vipShip, root, gemExchangeResDelegate); }

Ref<Node> SceneManager::Selected() const { NOT_BUILT(); }

void SceneManager::Selected(Node* /*object*/) { NOT_BUILT(); }

void SceneManager::onWake() { NOT_BUILT(); }

// Five overloads bear this name, told apart by their arguments; this one takes a whole list and
// returns nothing.
void SceneManager::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& /*records*/) {
  NOT_BUILT();
}

void SceneManager::LateOnCreate() { NOT_BUILT(); }

void SceneManager::RevertBuilding() { NOT_BUILT(); }

void SceneManager::OnContinuePress(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void SceneManager::OnRelease() { NOT_BUILT(); }

bool SceneManager::OnDrag(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void SceneManager::Enter() { NOT_BUILT(); }

void SceneManager::Exit() { NOT_BUILT(); }

void SceneManager::FindOpponent() { NOT_BUILT(); }

void SceneManager::EventGemExchangeRes(Resource /*resource*/, int /*gemNum*/, int /*resourceNum*/) {
  NOT_BUILT();
}

void SceneManager::OnSupportCall(int /*armyID*/, int /*level*/, int /*count*/, Vec3 /*origin*/,
                                 bool /*friendly*/) {
  NOT_BUILT();
}

void SceneManager::AddBuildToDict(QELBuilding* /*building*/) { NOT_BUILT(); }

void SceneManager::AttachHomeStateMachine(QELObject* /*object*/) { NOT_BUILT(); }

bool SceneManager::InPetBossMode() const { NOT_BUILT(); }

void SceneManager::AddBattlePetCount() { NOT_BUILT(); }

// The const applies to the shared_ptr and not to the ObjectData behind it, which stays open to
// change.
Ref<QELObject> SceneManager::OnCreate(const std::shared_ptr<ObjectData>& /*record*/) {
  NOT_BUILT();
}

Ref<QELObject> SceneManager::OnCreate(const std::shared_ptr<ObjectData>& /*record*/,
                                      QELObject* /*prefab*/) {
  NOT_BUILT();
}

Ref<QELObject> SceneManager::OnCreate(int /*objectID*/, const MapPos& /*cell*/) { NOT_BUILT(); }

// Two plain ints select this overload, which gives a Node and not a QELObject.
Ref<Node> SceneManager::OnCreate(int /*objectID*/, int /*level*/) { NOT_BUILT(); }

void SceneManager::ConfirmCreateBuilding(QELObject* /*building*/) { NOT_BUILT(); }

void SceneManager::DestroyObject(QELObject* /*object*/) { NOT_BUILT(); }

Ref<QELObject> SceneManager::GetPrefab(int /*objectID*/, int /*level*/) { NOT_BUILT(); }

// The record comes by reference, so unlike a pointer it has no null case.
Ref<QELObject> SceneManager::GetPrefab(const ObjectData& /*record*/, int /*level*/) { NOT_BUILT(); }

Ref<Node> SceneManager::GetPetPrefab(int /*objectID*/, int /*level*/) { NOT_BUILT(); }

void SceneManager::CreateFarmer() { NOT_BUILT(); }

Ref<QELBuilding> SceneManager::GetFarmerTarget() { NOT_BUILT(); }

void SceneManager::CreateDefensePets(bool /*isPlayer*/) { NOT_BUILT(); }

Ref<QELObject> SceneManager::OnCreateDefensePet(QELBuilding* /*building*/,
                                                const std::shared_ptr<QelPet::PetItem>& /*pet*/,
                                                bool /*isPlayer*/) {
  NOT_BUILT();
}

// Differs from the overload above in the middle argument only: a DefensePet by reference in place
// of a shared PetItem.
Ref<QELObject> SceneManager::OnCreateDefensePet(QELBuilding* /*building*/,
                                                const QelPet::DefensePet& /*post*/,
                                                bool /*isPlayer*/) {
  NOT_BUILT();
}

// bool and int convert into each other silently, so arguments in the wrong order still compile.
int SceneManager::GetBattlePetUid(bool /*friendly*/, int /*objectID*/, bool /*follow*/) {
  NOT_BUILT();
}

void SceneManager::RecordHeroUids() { NOT_BUILT(); }

void SceneManager::Clear() { NOT_BUILT(); }

// The reference is not const, so what a caller inserts or erases changes the dictionary itself.
SceneManager::ObjectDict& SceneManager::GetDictFromType(int /*objectID*/, bool /*friendly*/) {
  NOT_BUILT();
}

Ref<QELObject> SceneManager::GetObjectFromID(int /*uid*/, bool /*isNpc*/) { NOT_BUILT(); }

SceneManager::Objects SceneManager::GetObjectsFromType(int /*objectID*/, bool /*friendly*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetBuilding(int /*objectID*/) { NOT_BUILT(); }

int SceneManager::GetBuildingCount(int /*objectID*/) { NOT_BUILT(); }

// The vector is the caller's own, to sort or trim at will, but its Refs still lead to the
// buildings themselves.
std::vector<Ref<QELBuilding>> SceneManager::GetBuildingList() { NOT_BUILT(); }

std::vector<Ref<QELBuilding>> SceneManager::GetBattleBuildingList() { NOT_BUILT(); }

std::vector<Ref<QELBuilding>> SceneManager::GetUnBattleBuildingList() { NOT_BUILT(); }

std::vector<Ref<QELAvatar>> SceneManager::GetAvatarList() { NOT_BUILT(); }

std::vector<Ref<QELAvatar>> SceneManager::GetArmyList() { NOT_BUILT(); }

std::vector<Ref<QELAvatar>> SceneManager::GetEnemyArmyList() { NOT_BUILT(); }

Dictionary<QELObjectID, int> SceneManager::GetBuildingOverview() { NOT_BUILT(); }

Ref<TownCenter> SceneManager::townCenter() { NOT_BUILT(); }

Ref<EmpireCastle> SceneManager::empireCastle() { NOT_BUILT(); }

Ref<Shrine> SceneManager::shrine() { NOT_BUILT(); }

Ref<AlchemyFactory> SceneManager::alchemyFactory() { NOT_BUILT(); }

// The leading :: names the global type, since inside the class the method of the same name hides
// it.
Ref<::DarkOilFactory> SceneManager::DarkOilFactory() { NOT_BUILT(); }

std::vector<Ref<MilitaryCamp>> SceneManager::militaryCampList() { NOT_BUILT(); }

bool SceneManager::IsRealReplay() const { NOT_BUILT(); }

SceneManager::ObjectDict& SceneManager::RealArmyDict() { NOT_BUILT(); }

SceneManager::ObjectDict& SceneManager::RealEnemyArmyDict() { NOT_BUILT(); }

void SceneManager::UpdateButtonDownPos(Vec3 /*point*/) { NOT_BUILT(); }

// A method in spite of its field-like name, so it is called with parentheses.
Dictionary<QELObjectID, Ref<QELObject>>& SceneManager::mDictPrefabs() { NOT_BUILT(); }

// Takes the dictionary by plain reference, so it works on the caller's own and a temporary can't
// be passed.
void SceneManager::ClearHelper(ObjectDict& /*dict*/) { NOT_BUILT(); }
