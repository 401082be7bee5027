#include "game/SceneManager.h"

#include "base/DarkOilFactory.h"

DESCRIBE_ENUM(GemEventType) {
  MEMBERS(None, Build, Upgrade, Train, Research, FreeUp, FindOpponent, Repair, RepairAll);
}

DESCRIBE(SceneManager, Component) {
  PARTS(vipShip, root, gemExchangeResDelegate);
  HANDLERS(OnRelease);
  HANDLER(OnCreate, void(const std::vector<std::shared_ptr<ObjectData>>&));
}

Ref<Node> SceneManager::Selected() const { NOT_BUILT(); }

void SceneManager::Selected(Node* /*object*/) { NOT_BUILT(); }

void SceneManager::onWake() { NOT_BUILT(); }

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

Ref<QELObject> SceneManager::OnCreate(const std::shared_ptr<ObjectData>& /*record*/) {
  NOT_BUILT();
}

Ref<QELObject> SceneManager::OnCreate(const std::shared_ptr<ObjectData>& /*record*/,
                                      QELObject* /*prefab*/) {
  NOT_BUILT();
}

Ref<QELObject> SceneManager::OnCreate(int /*objectID*/, const MapPos& /*cell*/) { NOT_BUILT(); }

Ref<Node> SceneManager::OnCreate(int /*objectID*/, int /*level*/) { NOT_BUILT(); }

void SceneManager::ConfirmCreateBuilding(QELObject* /*building*/) { NOT_BUILT(); }

void SceneManager::DestroyObject(QELObject* /*object*/) { NOT_BUILT(); }

Ref<QELObject> SceneManager::GetPrefab(int /*objectID*/, int /*level*/) { NOT_BUILT(); }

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

Ref<QELObject> SceneManager::OnCreateDefensePet(QELBuilding* /*building*/,
                                                const QelPet::DefensePet& /*post*/,
                                                bool /*isPlayer*/) {
  NOT_BUILT();
}

int SceneManager::GetBattlePetUid(bool /*friendly*/, int /*objectID*/, bool /*follow*/) {
  NOT_BUILT();
}

void SceneManager::RecordHeroUids() { NOT_BUILT(); }

void SceneManager::Clear() { NOT_BUILT(); }

SceneManager::ObjectDict& SceneManager::GetDictFromType(int /*objectID*/, bool /*friendly*/) {
  NOT_BUILT();
}

Ref<QELObject> SceneManager::GetObjectFromID(int /*uid*/, bool /*isNpc*/) { NOT_BUILT(); }

SceneManager::Objects SceneManager::GetObjectsFromType(int /*objectID*/, bool /*friendly*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetBuilding(int /*objectID*/) { NOT_BUILT(); }

int SceneManager::GetBuildingCount(int /*objectID*/) { NOT_BUILT(); }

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

Ref<::DarkOilFactory> SceneManager::DarkOilFactory() { NOT_BUILT(); }

std::vector<Ref<MilitaryCamp>> SceneManager::militaryCampList() { NOT_BUILT(); }

bool SceneManager::IsRealReplay() const { NOT_BUILT(); }

SceneManager::ObjectDict& SceneManager::RealArmyDict() { NOT_BUILT(); }

SceneManager::ObjectDict& SceneManager::RealEnemyArmyDict() { NOT_BUILT(); }

void SceneManager::UpdateButtonDownPos(Vec3 /*point*/) { NOT_BUILT(); }

bool SceneManager::IsTargetCanBeAttack(QELObject* /*object*/) { NOT_BUILT(); }

Ref<QELObject> SceneManager::GetTarget(Defence* /*tower*/) { NOT_BUILT(); }

SceneManager::Objects SceneManager::GetTargets(Defence* /*tower*/, int /*count*/) { NOT_BUILT(); }

int SceneManager::Compare(const Ref<QELObject>& /*a*/, const Ref<QELObject>& /*b*/) const {
  NOT_BUILT();
}

Ref<QELObject> SceneManager::GetTarget(EmpireCastle* /*castle*/) { NOT_BUILT(); }

Ref<QELObject> SceneManager::GetTarget(ZVTools::DungeonCastle* /*castle*/) { NOT_BUILT(); }

Ref<QELObject> SceneManager::GetTarget(RallyPoint* /*rally*/, Hero* /*hero*/) { NOT_BUILT(); }

SceneManager::Objects SceneManager::GetTargets(RallyPoint* /*rally*/, Hero* /*hero*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetPotentialTargetList(Army* /*army*/) { NOT_BUILT(); }

void SceneManager::GetPotentialTargetHelper(const ObjectDict& /*dict*/, Objects& /*list*/,
                                            Army* /*army*/) {
  NOT_BUILT();
}

void SceneManager::GetCustomFavoriteTypes(AttackComponent* /*attack*/, Objects& /*list*/,
                                          bool /*isFriend*/) {
  NOT_BUILT();
}

int SceneManager::SortTargetCompare(const Ref<QELObject>& /*a*/,
                                    const Ref<QELObject>& /*b*/) const {
  NOT_BUILT();
}

void SceneManager::TellFlamenReseek(Army* /*army*/) { NOT_BUILT(); }

void SceneManager::TellArmyToAttackEnemy(Vec3 /*position*/) { NOT_BUILT(); }

SceneManager::Objects SceneManager::GetAreaAttackTargetList(QELObject* /*owner*/, Vec3 /*position*/,
                                                            float /*range*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetAreaAttackTargetList(Vec3 /*position*/, float /*range*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetAreaTargetsV2(QELObject* /*tower*/, Vec3 /*position*/,
                                                     float /*range*/, ArmyType /*armyType*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetAreaTargetsByDict(const ObjectDict& /*dict*/,
                                                         Vec3 /*position*/, float /*range*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetFriendTargets(Army* /*owner*/, Vec3 /*position*/,
                                                     float /*range*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetPetsByDict(const ObjectDict& /*dict*/, Vec3 /*position*/,
                                                  float /*range*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetAttackPets(Army* /*owner*/, Vec3 /*position*/,
                                                  float /*range*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetFriendPets(Army* /*owner*/, Vec3 /*position*/,
                                                  float /*range*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetArmysByDict(const ObjectDict& /*dict*/, Vec3 /*position*/,
                                                   float /*range*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetFriendArmys(Army* /*owner*/, Vec3 /*position*/,
                                                   float /*range*/) {
  NOT_BUILT();
}

SceneManager::Objects SceneManager::GetTargetPetsInBossMode(QelPet::UIQelPet* /*pet*/) {
  NOT_BUILT();
}

void SceneManager::AssignResourceToStorages(Resource /*resource*/, int /*count*/,
                                            bool /*isAssignVault*/) {
  NOT_BUILT();
}

void SceneManager::InitResourceStorages(Resource /*resource*/) { NOT_BUILT(); }

void SceneManager::AssignResourceHelper(const ResourceGaragePacker& /*share*/, int /*amount*/) {
  NOT_BUILT();
}

int SceneManager::SortWithCapacityMax(const ResourceGaragePacker& /*a*/,
                                      const ResourceGaragePacker& /*b*/) {
  NOT_BUILT();
}

Dictionary<QELObjectID, Ref<QELObject>>& SceneManager::mDictPrefabs() { NOT_BUILT(); }
