/*
 * Hides a trap from everybody but its owner until it strikes, and removes it after one strike. The
 * springs use the two target searches here: GetTriggerTargets finds one unit that sets the trap
 * off, GetAttackTargets those that are thrown. At home, ConfirmBuild goes on with the next trap of
 * the same kind while the limit allows it, with the state of that line shared by all traps.
 */
#include "battle/defences/TrapBase.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "battle/defences/AttackValues.h"
#include "battle/effects/EffectManager.h"
#include "battle/units/Army.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "config/buildings/TownLimitedConfManager.h"
#include "config/buildings/TrapConf.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/object/Node.h"
#include "game/buildings/OperateType.h"
#include "game/map/Direct.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/Purse.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "net/session/InstructionManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/above_objects/BriefInfo.h"

DESCRIBE(TrapBase, Defence) {}

namespace {

using Targets_ = std::vector<Ref<QELObject>>;

// Of putting down one trap after another.
struct Line {
  Direct direct = Direct::None;
  bool goesOn = false;
};
// One for all traps, since each trap of a line is an object of its own: ConfirmBuild of one sets
// goesOn, and Build of the next reads it.
Static<Line> line_;

constexpr int timedTrapOffset = 50;  // the plain trap lies so far below its timed one

// Relies on the order of the ids: those of timed traps come after TID_PowerSpring, those of plain
// ones do not.
bool isTimed(int trap) { return trap > TID_PowerSpring; }

}  // namespace

void TrapBase::onWake() {
  Defence::onWake();
  mAttackComponent->Init(this, AttackComponent::AttackType::Fight, nullptr);
}

// Nobody else sees or taps it before it strikes.
void TrapBase::onStart() {
  Defence::onStart();
  if (OwnerLooks()) return;
  stealth(false);
  if (buildingCollider) buildingCollider->active(false);
}

void TrapBase::InitWithPredefinedData() {
  Defence::InitWithPredefinedData();
  const auto row = std::dynamic_pointer_cast<Conf::TrapConf>(BuildConf());
  // Without a TrapConf the component keeps the immunities it has.
  if (row) mAttackComponent->ImmunityID(row->CnfImmunityIDs());
}

bool TrapBase::stealth() const { return buildingRoot && buildingRoot->active(); }

void TrapBase::stealth(bool visible) {
  if (buildingRoot) buildingRoot->active(visible);
}

// The defender has lost it, also when its strike ends the battle. Timed ones are his for longer.
void TrapBase::StateAttack() {
  // Undoes the hiding of onStart, so that the strike can be seen.
  stealth(true);
  if (!isTimed(objectID) && QELCamera::ActiveScene<BattleSceneManager>()) {
    std::vector<int>& lost = PlayerManager::instance()->Opponent->deleteBuildingList;
    // Looked up first, so a repeated attack state does not enter the trap twice.
    if (std::ranges::find(lost, uID) == lost.end()) lost.push_back(uID);
  }
  Defence::StateAttack();
}

// It strikes once.
bool TrapBase::AttackCompleteDelegate() {
  QELCamera::ActiveScene()->DestroyObject(this);
  // Tells the animation to start no other cycle for a trap that is gone.
  return true;
}

// Empty for traps that throw nobody; the springs override it.
Targets_ TrapBase::AttackTargets() { return {}; }

// Anybody in reach sets it off, also who is too big to be thrown.
Targets_ TrapBase::GetTriggerTargets(const Conf::TrapConf& cfg) {
  const auto& avoided = cfg.CnfAvoidObjects();
  for (const auto& [uid, object] : QELCamera::ActiveScene()->AttackDict()) {
    auto* army = dynamic_cast<Army*>(object.get());
    if (!army || !army->CanBeAttack() || !mAttackComponent->CanReach(army->armyType())) continue;
    if (std::ranges::find(avoided, army->objectID) != avoided.end() || !Reaches(*army)) continue;
    // Callers rely on this: seek records the trap's target after the call. If nobody is found, the
    // old target stays.
    target(army);
    return {army};
  }
  return {};
}

// Those who fit into what is left of its strength, in the order in which they came.
Targets_ TrapBase::GetAttackTargets(int maxUnitSpace, int maxPowerSpace) {
  Targets_ thrown;
  int space = 0;
  for (const auto& [uid, object] : QELCamera::ActiveScene()->AttackDict()) {
    auto* army = dynamic_cast<Army*>(object.get());
    if (!army || !army->CanBeAttack() || !mAttackComponent->CanReach(army->armyType())) continue;
    const auto row = Conf::AvatarConfManager::Instance()->GetConf(army->objectID);
    if (!row || row->housingSpace > maxUnitSpace || !Reaches(*army)) continue;
    target(army);
    // With a strength of 10 and units of 5, 6 and 4 in that order, 5 is taken, 6 would make 11 and
    // is skipped, and 4 still fits, for 9 in all. The target is set before this check, so it can
    // be a unit that is not thrown.
    if (space + row->housingSpace > maxPowerSpace) continue;
    space += row->housingSpace;
    thrown.emplace_back(army);
  }
  return thrown;
}

void TrapBase::Build(const MapPos& leftTop) {
  Defence::Build(leftTop);
  // A trap that does not continue a line starts without a direction.
  if (!line_->goesOn) line_->direct = Direct::None;
}

void TrapBase::Move(const MapPos& delta) {
  Defence::Move(delta);
  // Once a trap is moved by hand, the old direction no longer holds.
  line_->direct = Direct::None;
}

void TrapBase::ConfirmBuild() {
  Defence::ConfirmBuild();
  const Ref<BuildSceneManager> scene = BuildMgr();
  if (!scene) return;
  // The limit and the number built are looked up under the plain trap's id, so a timed trap with
  // id n counts as n - 50.
  const auto kind = QELObjectID(objectID - (isTimed(objectID) ? timedTrapOffset : 0));
  const auto limit = Conf::TownLimitedConfManager::Instance()->GetData(kind);
  // With a limit of 6, a count of 5 goes on and a count of 6 ends the line. Edit mode ignores the
  // limit; a kind without a limit row goes on only there.
  line_->goesOn = SnsGlobal::instance()->isEditMode ||
                  (limit && scene->GetBuildingOverview().get(kind) < limit->Count());
  if (line_->goesOn) {
    scene->ContinuousBuild(objectID, mBuildingRect, line_->direct);
  } else {
    scene->lastestBuilding(nullptr);
  }
}

// Does not call Defence::CompleteUpgrade: a trap only reloads its looks and sends itself a change
// of state.
void TrapBase::CompleteUpgrade() {
  LoadMeshMats();
  MessageRouter::instance()->SendMessage(MSG_ChangeState, uID, uID, 0);
}

void TrapBase::Sell() {
  using Act = StatisticsLog::USE_RESOURCE_WHERE_LIST;
  const Ref<BuildSceneManager> scene = BuildMgr();
  if (!scene) return;
  Purse::earn({mUpgradeResource, sellPrice()},
              {.action = Act::Sell, .building = objectID, .uid = uID, .buildingLevel = mLevel});
  if (mBriefInfo) mBriefInfo->Clear();
  home::removeForGood(*this);
  home::unselect(node());
  // Last, because the steps above still use the trap's node, level and info.
  scene->DestroyObject(this);
}

QELBuilding::OperateList TrapBase::OperateCodes() {
  // Builds the list anew instead of adding to that of Defence, so a trap offers only these two,
  // and none away from home.
  InitCodes();
  ClearCodes();
  if (!BuildMgr()) return mOps;
  AddOperateCode(OPERATE_Info);
  AddOperateCode(OPERATE_Sell);
  return mOps;
}

DESCRIBE(Bomb, TrapBase) {}

void Bomb::AttackDelegate() {
  TrapBase::AttackDelegate();
  // Shown where the bomb lies, not at its target.
  EffectManager::instance()->EffectBombHit(node().position());
}

DESCRIBE(Trapper, TrapBase) {}
