/*
 * Describes the building kind of QELObject and defines its methods. Placement works in map cells:
 * Build takes a left-top cell, Move a delta, and several queries answer with a MapPos or MapRect.
 * Other groups of methods deal with operate codes, accelerate data, defense items and patrol
 * positions. The operate state is an enum of its own, handed to operateState.
 */
#include "game/QELBuilding.h"

// Repeats the names of the enum in the header, so a new state has to be added in both places.
DESCRIBE_ENUM(QELBuilding_OperateState) {
  MEMBERS(None, Static, Selected, SelectedAfterMoved, Moved);
}

DESCRIBE(QELBuilding, QELObject, Gof::IQelObserverEx) {
  PART(buildingRoot, "BuildingRoot");
  PART(movePlane, "MovePlane");
  PART(moveArrows, "MoveArrows");
  // The string cannot be worked out from the member name: buildingBG goes with BGPlane, and
  // attackRanageBG below with AttackRangeRoot.
  PART(buildingBG, "BGPlane");
  PART(attackRanageBG, "AttackRangeRoot");
  // The collider has its own width, height and centre, so changing mWidth or mHeight does not by
  // itself change the collider members.
  PARTS(mWidth, mHeight, mColliderWidth, mColliderHeight, mColliderCenterX, mColliderCenterY);
  // The listed methods differ in signature: Build and Move take a MapPos, OnDataChanged takes a
  // Value, and the others take nothing. A renamed method must be renamed here as well.
  HANDLERS(OnDataChanged, Build, ConfirmBuild, ConfirmBuildPost, CancelBuild, Upgrade,
           CompleteUpgrade, CancelUpgrade, Select, UnSelect, Move, CancelMove, CompleteMove, Sell);
}

void QELBuilding::OnDataChanged(const Value& /*sub*/) { NOT_BUILT(); }

MapRect QELBuilding::PatrolRect() const { NOT_BUILT(); }

int QELBuilding::sellPrice() const { NOT_BUILT(); }

void QELBuilding::onWake() { NOT_BUILT(); }

void QELBuilding::onStart() { NOT_BUILT(); }

void QELBuilding::onFrame() { NOT_BUILT(); }

void QELBuilding::Clear() { NOT_BUILT(); }

void QELBuilding::Reset() { NOT_BUILT(); }

// Has one argument where QELObject::Init has two, so it hides the base version instead of matching
// it, unless a using-declaration brings that one in.
void QELBuilding::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void QELBuilding::InitWithPredefinedData() { NOT_BUILT(); }

void QELBuilding::InitRect(const MapPos& /*leftTop*/) { NOT_BUILT(); }

// The start is a map cell but the result is a Vec3, so the result cannot be passed on as a cell
// without converting it.
Vec3 QELBuilding::GetAttackPosition(QELObject* /*attacker*/, const MapPos& /*start*/) {
  NOT_BUILT();
}

MapPos QELBuilding::GetBuildPosition(int /*objectID*/) { NOT_BUILT(); }

void QELBuilding::StateIdle() { NOT_BUILT(); }

void QELBuilding::StateUpgrade() { NOT_BUILT(); }

void QELBuilding::StateAttacked(AttackMsg* /*message*/) { NOT_BUILT(); }

void QELBuilding::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void QELBuilding::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void QELBuilding::Build(const MapPos& /*leftTop*/) { NOT_BUILT(); }

void QELBuilding::ConfirmBuild() { NOT_BUILT(); }

void QELBuilding::ConfirmBuildPost() { NOT_BUILT(); }

void QELBuilding::CancelBuild() { NOT_BUILT(); }

void QELBuilding::Upgrade() { NOT_BUILT(); }

void QELBuilding::CompleteUpgrade() { NOT_BUILT(); }

void QELBuilding::CancelUpgrade() { NOT_BUILT(); }

void QELBuilding::Select() { NOT_BUILT(); }

void QELBuilding::UnSelect() { NOT_BUILT(); }

// The argument is a delta, while Build takes a left-top cell. Both are MapPos, so the compiler
// cannot catch one passed in place of the other.
void QELBuilding::Move(const MapPos& /*delta*/) { NOT_BUILT(); }

void QELBuilding::CancelMove() { NOT_BUILT(); }

void QELBuilding::CompleteMove() { NOT_BUILT(); }

void QELBuilding::Aimed() { NOT_BUILT(); }

void QELBuilding::Sell() { NOT_BUILT(); }

void QELBuilding::SetAccState(bool /*on*/) { NOT_BUILT(); }

std::shared_ptr<Conf::AccelerateData> QELBuilding::AccData() const { NOT_BUILT(); }

// Passing the shared pointer by reference does not add an owner; keeping the data beyond the call
// takes a copy of the pointer.
void QELBuilding::SetAccelerateData(const std::shared_ptr<Conf::AccelerateData>& /*data*/) {
  NOT_BUILT();
}

QELBuilding::OperateList QELBuilding::OperateCodes() { NOT_BUILT(); }

std::string QELBuilding::Intro() const { NOT_BUILT(); }

void QELBuilding::ReplacedBuildPosition() { NOT_BUILT(); }

std::shared_ptr<Conf::BuildingConf> QELBuilding::BuildConf() const { NOT_BUILT(); }

std::shared_ptr<Conf::BuildingUpgradeConf> QELBuilding::BuildUpgradeConf() const { NOT_BUILT(); }

std::string QELBuilding::BuildName() const { NOT_BUILT(); }

void QELBuilding::CheckTargetStealth() { NOT_BUILT(); }

bool QELBuilding::IsObstacle() const { NOT_BUILT(); }

bool QELBuilding::NotWalkable() const { NOT_BUILT(); }

int QELBuilding::ObstacleCost() const { NOT_BUILT(); }

// QELObject has a method with this same signature. If the two drift apart, this one hides the base
// version instead of matching it.
void QELBuilding::AddBattleBuff(const std::shared_ptr<QuvData::BattleBuffData>& /*buff*/) {
  NOT_BUILT();
}

void QELBuilding::FixedUpdateBattleBuffs() { NOT_BUILT(); }

MapRect QELBuilding::BuildingAreaRect() const { NOT_BUILT(); }

MapPos QELBuilding::OldBuildingCenter() const { NOT_BUILT(); }

void QELBuilding::SetLevelUp() { NOT_BUILT(); }

void QELBuilding::FindParticles() { NOT_BUILT(); }

// OperateState is a scoped enum, so a stored number needs an explicit cast before it can be
// passed.
void QELBuilding::operateState(OperateState /*state*/) { NOT_BUILT(); }

void QELBuilding::volSelected(bool /*selected*/) { NOT_BUILT(); }

void QELBuilding::CheckBuildingOccupancyArea() { NOT_BUILT(); }

void QELBuilding::LoadMeshMats() { NOT_BUILT(); }

void QELBuilding::SetFrozeAnim() { NOT_BUILT(); }

void QELBuilding::StopFrozeAnim() { NOT_BUILT(); }

void QELBuilding::PlayBuildAnim(AnimSk /*anim*/) { NOT_BUILT(); }

// A string literal picks this overload and an AnimSk value the one above. An int variable fits
// neither, as AnimSk is scoped.
void QELBuilding::PlayBuildAnim(const std::string& /*state*/) { NOT_BUILT(); }

void QELBuilding::SetRendererMaterials(Material* /*material*/) { NOT_BUILT(); }

int QELBuilding::upgradeLeftTime() const { NOT_BUILT(); }

void QELBuilding::RefreshUpgradeBar() { NOT_BUILT(); }

void QELBuilding::ShowAccEffect() { NOT_BUILT(); }

void QELBuilding::PlayFastBuildCfx() { NOT_BUILT(); }

void QELBuilding::PlayUpgradeEffect() { NOT_BUILT(); }

bool QELBuilding::CanAccelerate() const { NOT_BUILT(); }

int QELBuilding::CurAccRatio() const { NOT_BUILT(); }

int QELBuilding::GetAccRatio(int /*startTime*/) const { NOT_BUILT(); }

bool QELBuilding::IsAccInTime(int /*startTime*/) const { NOT_BUILT(); }

bool QELBuilding::HasAcc() const { NOT_BUILT(); }

void QELBuilding::UpdateAccStatus() { NOT_BUILT(); }

bool QELBuilding::PlayAccParticle(Particles* /*particles*/, bool /*isPlay*/) { NOT_BUILT(); }

void QELBuilding::InitCodes() { NOT_BUILT(); }

void QELBuilding::ClearCodes() { NOT_BUILT(); }

void QELBuilding::InitBaseCode() { NOT_BUILT(); }

void QELBuilding::InitUpgradeCode() { NOT_BUILT(); }

void QELBuilding::AddOperateCode(BuildingOperate_OperateType /*code*/) { NOT_BUILT(); }

QELBuilding::OperateList QELBuilding::ClearOperateCodeEx(BuildingOperate_OperateType /*code*/) {
  NOT_BUILT();
}

void QELBuilding::AddLuaOperateCode(BuildingOperate_OperateType /*code*/) { NOT_BUILT(); }

void QELBuilding::RemoveLuaOperateCode(BuildingOperate_OperateType /*code*/) { NOT_BUILT(); }

// codes comes in as a copy, so the caller's own number stays as it was and any new value has to be
// taken from the return.
int QELBuilding::ClearOperateCode(int /*codes*/, int /*bit*/) { NOT_BUILT(); }

Ref<BuildSceneManager> QELBuilding::BuildMgr() const { NOT_BUILT(); }

void QELBuilding::SetDefenseItems() { NOT_BUILT(); }

void QELBuilding::InitPetDefensePost() { NOT_BUILT(); }

bool QELBuilding::IsDefenseItemEffective() const { NOT_BUILT(); }

bool QELBuilding::IsDefenseItemNeedRepair() const { NOT_BUILT(); }

void QELBuilding::AutoLoadItemData() { NOT_BUILT(); }

void QELBuilding::SetDefenseItemData(const std::shared_ptr<QuvData::EquipDefenseItem>& /*item*/) {
  NOT_BUILT();
}

void QELBuilding::SetEquipItemAttacks() { NOT_BUILT(); }

void QELBuilding::SetEquipItemBlasts() { NOT_BUILT(); }

bool QELBuilding::SetEquipItemDamages(ItemDamageSk /*kind*/) { NOT_BUILT(); }

void QELBuilding::SellDefenseItem() { NOT_BUILT(); }

void QELBuilding::UpdateDefenseItems() { NOT_BUILT(); }

void QELBuilding::RefreshDefenseItemStatus() { NOT_BUILT(); }

// Returns nothing and takes points by non-const reference, so that list is the caller's way to get
// a result. The cell and the two sizes together span a rectangle, and width and height are both
// int, so swapping them still compiles.
void QELBuilding::FindTargetPoint(std::vector<std::shared_ptr<TargetPoint>>& /*points*/,
                                  const MapPos& /*leftTop*/, int /*width*/, int /*height*/) {
  NOT_BUILT();
}

// Gives an int and not a bool, so it cannot serve directly as the predicate of std::sort: -1 and 1
// would both read as true there. Wrap it in a test for a result below zero.
int QELBuilding::SortTargetPointNumCompare(const TargetPoint& /*a*/, const TargetPoint& /*b*/) {
  NOT_BUILT();
}

void QELBuilding::UpdateMovePosList() { NOT_BUILT(); }

void QELBuilding::UpdatePatrolPositions() { NOT_BUILT(); }

MapPos QELBuilding::GetPatrolPosition() { NOT_BUILT(); }

MapPos QELBuilding::GetTempPatrolPosition() { NOT_BUILT(); }

bool QELBuilding::IsTargetNeedPatrol(QELObject* /*target*/) const { NOT_BUILT(); }

void QELBuilding::CreateDefensePetInVirtualScene() { NOT_BUILT(); }

void QELBuilding::DeleteDefensePetInVirtualScene() { NOT_BUILT(); }

bool QELBuilding::CheckOneTargetStealth(QELObject* /*target*/) const { NOT_BUILT(); }

void QELBuilding::LoadAccelerateItem() { NOT_BUILT(); }

// The position in this list is not the value: Exit stands at index 4 but has the value 5, and Show
// stands at index 5 but has the value 10.
DESCRIBE_ENUM(QELBuilding::AnimSk) { MEMBERS(Idle, Scale, Selected, Froze, Exit, Show); }

DESCRIBE_ENUM(QELBuilding::ItemDamageSk) { MEMBERS(Attack, Blast); }
