/*
 * Describes the battle pet and defines its behavior as an Army unit that also observes data
 * changes. The methods fall into groups: lifecycle and per-frame calls, the State methods for
 * seeking, moving, attacking and dying, target search, replay commands, skills and arrows, and
 * effects, sounds and materials. Species classes replace AttackDelegate, PlayStartSkillEffect and
 * OnSkillDamage to change how one pet fights. Method bodies consist of NOT_BUILT().
 */
#include "pets/UIQelPet.h"

namespace QelPet {

DESCRIBE(UIQelPet::MatRenderRef) { FIELDS(sharedMat, renders, efMat); }

// The three bases are listed in the same order as in the class declaration; a base added there
// needs adding here too.
DESCRIBE(UIQelPet, Army, Gof::IQelObserver, Gof::IObserver) {
  PARTS(bossScale, distanceOfHero, SePut, SeAttack, SeHit, SeDead, matRenders, uiPetModel,
        uiPetIcon, srcScale, iconShadowScale);
  // Both names refer to methods defined further down, so renaming Select or UnSelect means
  // changing this list as well.
  HANDLERS(Select, UnSelect);
}

void UIQelPet::RelocateTarget(QELObject* /*target*/) { NOT_BUILT(); }

bool UIQelPet::needReseek() const { NOT_BUILT(); }

// Shares its name with the getter above, and the argument decides: needReseek() asks,
// needReseek(true) passes a value. Pointers and numbers also convert to bool, so a wrong argument
// still compiles.
void UIQelPet::needReseek(bool /*need*/) { NOT_BUILT(); }

void UIQelPet::onWake() { NOT_BUILT(); }

void UIQelPet::onDestroy() { NOT_BUILT(); }

void UIQelPet::InitWithPredefinedData() { NOT_BUILT(); }

void UIQelPet::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void UIQelPet::FindTarget() { NOT_BUILT(); }

void UIQelPet::StateSeek() { NOT_BUILT(); }

void UIQelPet::StateAttacked(AttackMsg* /*message*/) { NOT_BUILT(); }

void UIQelPet::CheakDeath(AttackMsg* /*message*/) { NOT_BUILT(); }

void UIQelPet::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void UIQelPet::SetReplayTarget(ReplayChangedTargetMsg* /*message*/) { NOT_BUILT(); }

void UIQelPet::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void UIQelPet::AdjustHpOffset() { NOT_BUILT(); }

bool UIQelPet::CanBeAttack() const { NOT_BUILT(); }

bool UIQelPet::CanSearchTgt() const { NOT_BUILT(); }

std::shared_ptr<RuntimeBufData> UIQelPet::BufData() const { NOT_BUILT(); }

void UIQelPet::AddBattleBuff(const std::shared_ptr<QuvData::BattleBuffData>& /*buff*/) {
  NOT_BUILT();
}

void UIQelPet::TellAttackerDaze() { NOT_BUILT(); }

void UIQelPet::StopAttack() { NOT_BUILT(); }

void UIQelPet::onFrame() { NOT_BUILT(); }

void UIQelPet::onStep() { NOT_BUILT(); }

void UIQelPet::StateMove() { NOT_BUILT(); }

void UIQelPet::OnChangedDir(Vec3 /*dir*/) { NOT_BUILT(); }

void UIQelPet::AsyncHideAvatar() { NOT_BUILT(); }

void UIQelPet::TraceSeek() { NOT_BUILT(); }

void UIQelPet::ArriveAtDestination() { NOT_BUILT(); }

bool UIQelPet::ShowDeadEffect() const { NOT_BUILT(); }

void UIQelPet::StateAttack() { NOT_BUILT(); }

// Species classes override this, so a call on a pet may run their version instead. A change here
// does not reach a species that has its own.
void UIQelPet::AttackDelegate() { NOT_BUILT(); }

void UIQelPet::AttackCompleteDelegate() { NOT_BUILT(); }

void UIQelPet::PlaySE(SEType /*tp*/) { NOT_BUILT(); }

int UIQelPet::ArmyIdleTime() const { NOT_BUILT(); }

void UIQelPet::SetConsumeArmy() { NOT_BUILT(); }

void UIQelPet::OnDataChanged() { NOT_BUILT(); }

// An overload of OnDataChanged() that also receives the subject. Where the address of
// OnDataChanged is taken, the target type has to make clear which of the two is meant.
void UIQelPet::OnDataChanged(Gof::ASubject* /*extra*/) { NOT_BUILT(); }

// One of the hooks a species may replace; the others are OnSkillDamage and AttackDelegate.
void UIQelPet::PlayStartSkillEffect() { NOT_BUILT(); }

void UIQelPet::OnSkillDamage() { NOT_BUILT(); }

void UIQelPet::OnSkillOver() { NOT_BUILT(); }

bool UIQelPet::CanAttackTgt() const { NOT_BUILT(); }

std::string UIQelPet::AnimationTypeToName(AnimationType /*type*/) const { NOT_BUILT(); }

bool UIQelPet::IsDefensePet() const { NOT_BUILT(); }

void UIQelPet::SetNormalPvpProperties() { NOT_BUILT(); }

void UIQelPet::SetPatrolCenter(Vec3 /*center*/) { NOT_BUILT(); }

void UIQelPet::UpdateAI() { NOT_BUILT(); }

void UIQelPet::OnMasterChanged(bool /*canBeAttack*/, QELObject* /*tgt*/) { NOT_BUILT(); }

// Typed to return a fresh list by value, so callers can filter it freely. The method is const and
// cannot change the pet's own members directly.
std::vector<Ref<QELObject>> UIQelPet::GetAreaTargets(float /*range*/) const { NOT_BUILT(); }

void UIQelPet::Select() { NOT_BUILT(); }

void UIQelPet::UnSelect() { NOT_BUILT(); }

void UIQelPet::MoveToPosition(Vec3 /*point*/) { NOT_BUILT(); }

void UIQelPet::RelayMoveToPosition(Vec3 /*point*/) { NOT_BUILT(); }

// The replay command comes in as a const reference, so it is read-only here and can be applied
// again unchanged.
void UIQelPet::SetReplayMoveTo(const RCmdMoveTo& /*cmd*/) { NOT_BUILT(); }

void UIQelPet::SetReplayStandbyToBattle(const RCmdStandbyToBattle& /*cmd*/) { NOT_BUILT(); }

void UIQelPet::SetTargetHero(Hero* /*h*/) { NOT_BUILT(); }

// The path is a const reference: the hero's list cannot be altered through it, and the bool result
// lets the caller tell two outcomes apart.
bool UIQelPet::CopyHeroPath(const std::vector<Vec3>& /*path*/) { NOT_BUILT(); }

void UIQelPet::ClearRelocateFlag() { NOT_BUILT(); }

void UIQelPet::CheckStateSeek() { NOT_BUILT(); }

void UIQelPet::StatePatrolling() { NOT_BUILT(); }

// Both the attack value and the result are ints, so a scaled value loses its fraction on return:
// 10 at three quarters is 7.5 and comes back as 7.
int UIQelPet::CalculatePetLevelRepress(int /*atk*/, QELObject* /*tgt*/) { NOT_BUILT(); }

void UIQelPet::OnSkillStatusChanged(int /*status*/) { NOT_BUILT(); }

void UIQelPet::OnAttackTriggered(int /*damage*/) { NOT_BUILT(); }

void UIQelPet::AddCustomArrow() { NOT_BUILT(); }

// The row is a pointer to const, so one table row can serve many arrows without being changed by
// any of them.
void UIQelPet::AddStraightArrow(const AttackArrowConf* /*row*/) { NOT_BUILT(); }

void UIQelPet::AddParabolaArrow(const AttackArrowConf* /*row*/) { NOT_BUILT(); }

// The arrow is a non-const reference, so the caller's own object is the one open to change, and a
// temporary cannot be passed.
void UIQelPet::SetArrowConfs(QuvData::QelPetArrow& /*arrow*/) { NOT_BUILT(); }

void UIQelPet::SetFlyArrowSpeed(QuvData::QelPetArrow& /*arrow*/, Conf::UsedApplySk /*kind*/) {
  NOT_BUILT();
}

void UIQelPet::StartSkill() { NOT_BUILT(); }

void UIQelPet::FinishSkillOver(const RCmdSkillOver& /*cmd*/) { NOT_BUILT(); }

void UIQelPet::AddInterruptBuff(UIQelPet* /*pet*/, const std::string& /*sid*/) { NOT_BUILT(); }

// The form without a pet argument; the overload above names the pet explicitly in front of the
// same sid.
void UIQelPet::AddInterruptBuff(const std::string& /*sid*/) { NOT_BUILT(); }

void UIQelPet::SetSeckillDamage(UIQelPet* /*recv*/) { NOT_BUILT(); }

void UIQelPet::SetBossScale() { NOT_BUILT(); }

void UIQelPet::RecoveryHpAndAtk(int /*phase*/) { NOT_BUILT(); }

// Attack scale comes first and health scale second. Both are floats, so swapped arguments compile
// without a warning.
void UIQelPet::RescaleBossHpAndAtk(float /*atkScale*/, float /*hpScale*/) { NOT_BUILT(); }

void UIQelPet::PlayRepressEffect() { NOT_BUILT(); }

void UIQelPet::ClearRepressEffect() { NOT_BUILT(); }

std::string UIQelPet::GetUsedCfxName(Conf::UsedApplySk /*kind*/) const { NOT_BUILT(); }

void UIQelPet::AddEffectRef(const std::string& /*name*/, Node* /*inst*/) { NOT_BUILT(); }

// Works by name, while ClearEffectRef takes the node instance and ClearAllEffectRef takes nothing.
// AddEffectRef receives both name and node, which is what allows either way of removing.
void UIQelPet::RemoveEffectRef(const std::string& /*name*/) { NOT_BUILT(); }

std::vector<Ref<Node>> UIQelPet::PlayUsedEffect(Conf::UsedApplySk /*kind*/, float /*duration*/) {
  NOT_BUILT();
}

void UIQelPet::PlayUsedSound(Conf::UsedApplySk /*kind*/) { NOT_BUILT(); }

// Here the pet id comes first and the kind second; the overload above takes the kind alone.
void UIQelPet::PlayUsedSound(const std::string& /*petId*/, Conf::UsedApplySk /*kind*/) {
  NOT_BUILT();
}

// The string is a pet id, not a sound name as in UIQelEffectRef::PlaySE. The SEType argument picks
// the sound.
void UIQelPet::PlaySE(const std::string& /*petId*/, SEType /*type*/) { NOT_BUILT(); }

void UIQelPet::SetGrayScale(float /*gray*/) { NOT_BUILT(); }

bool UIQelPet::HasDummyMaterials() const { NOT_BUILT(); }

void UIQelPet::SetHeroPetProperties() { NOT_BUILT(); }

void UIQelPet::FindRandomTarget() { NOT_BUILT(); }

void UIQelPet::FindTargetInBuildMode() { NOT_BUILT(); }

void UIQelPet::FindTargetInDefense() { NOT_BUILT(); }

void UIQelPet::CheckFollowing() { NOT_BUILT(); }

void UIQelPet::CheckNearHero() { NOT_BUILT(); }

void UIQelPet::UpdateDazeTime(float /*dt*/) { NOT_BUILT(); }

void UIQelPet::SetAttackExtras() { NOT_BUILT(); }

void UIQelPet::ClearAttackExtras() { NOT_BUILT(); }

void UIQelPet::ClearEffectRef(Node* /*inst*/) { NOT_BUILT(); }

void UIQelPet::ClearAllEffectRef() { NOT_BUILT(); }

Ref<Node> UIQelPet::NewUsedCfxInst(Conf::UsedApplySk /*kind*/, bool /*identity*/) { NOT_BUILT(); }

// Typed to return a list of material references by value, so the caller holds its own list
// whatever later happens to the pet's materials.
std::vector<Ref<Material>> UIQelPet::SetMatEffect(Material* /*material*/) { NOT_BUILT(); }

void UIQelPet::SetEffectMat(const std::string& /*name*/) { NOT_BUILT(); }

void UIQelPet::RestoreMatEffect() { NOT_BUILT(); }

void UIQelPet::RecalculateRaidBossProperties() { NOT_BUILT(); }

void UIQelPet::InitDummyUis() { NOT_BUILT(); }

void UIQelPet::ClearSurvivalTimeBar() { NOT_BUILT(); }

void UIQelPet::SetDummyDeadEffect() { NOT_BUILT(); }

}  // namespace QelPet
