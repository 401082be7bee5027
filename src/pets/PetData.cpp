/*
 * Defines the battle-side model of a pet and its helpers. PetData joins AvatarData and Hero_ISlave
 * and can be constructed from a PetItem; its interface covers configuration rows, skill timing,
 * damage, buffs and replay commands. PetDummyData is constructed from a PetData pointer, and
 * RuntimePetData produces Extras values from a pet and attack rows. Battle objects are passed in
 * as raw pointers and handed out as Ref, while buffs and configuration rows are held through
 * shared_ptr.
 */
#include "pets/PetData.h"

namespace QelPet {

// The names follow the numbers 0 to 4 in the header, so Battle is 2 and Destroy is 4. A new mode
// belongs in both lists.
DESCRIBE_ENUM(PetData_BattleMode) { MEMBERS(None, Standby, Battle, Skill, Destroy); }

DESCRIBE_ENUM(PetData_NotifyStatus) { MEMBERS(None, SkillStart, SkillDamage, SkillOver); }

// Same order as the header, from None at 0 to Defense at 4.
DESCRIBE_ENUM(PetData_PetRoleSk) { MEMBERS(None, Normal, Puppet, GodOfWar, Defense); }

DESCRIBE(IBloodSacrifice) {}

DESCRIBE(PetDummyData) {}

// The raw pointer does not by itself keep the pet alive, so the pet's lifetime has to be managed
// elsewhere.
PetDummyData::PetDummyData(PetData* /*data*/) { NOT_BUILT(); }

void PetDummyData::DummyUpdate(float /*step*/) { NOT_BUILT(); }

void PetDummyData::OnPetTimeout() { NOT_BUILT(); }

DESCRIBE_ENUM(PetDummyData::DummySk) { MEMBERS(None, Timeout); }

DESCRIBE(RuntimePetData) {}

// Takes only the pet; the two variants below also need a row chosen by the caller.
RuntimePetData::Extras RuntimePetData::GetAttackExtraDatas(
    const std::shared_ptr<PetData>& /*data*/) const {
  NOT_BUILT();
}

// The row is a reference and so cannot be null. A caller holding a shared_ptr from a lookup has to
// check it before dereferencing it for this call.
RuntimePetData::Extras RuntimePetData::GetExtraCdDatas(
    const std::shared_ptr<PetData>& /*data*/, const Conf::AttackExtraUpConf& /*row*/) const {
  NOT_BUILT();
}

RuntimePetData::Extras RuntimePetData::GetExtraHpDatas(
    const std::shared_ptr<PetData>& /*data*/, const Conf::AttackExtraUpConf& /*row*/) const {
  NOT_BUILT();
}

// eMode, btMode and sel_mode are three separate entries; changing one does not imply a change in
// the others.
DESCRIBE(PetData, AvatarData, Hero_ISlave) {
  FIELDS(raidLevel, raidAtk, raidRemainHp, raidTotal, sel_mode, item, eMode, btMode, autoSkill,
         state, is_master, bossShowLevel);
}

PetData::PetData() { NOT_BUILT(); }

PetData::PetData(const std::shared_ptr<PetItem>& /*pet*/) { NOT_BUILT(); }

// Adds an object id to the PetItem form; the shorter overload leaves the caller no way to supply
// one.
PetData::PetData(const std::shared_ptr<PetItem>& /*pet*/, int /*objectId*/) { NOT_BUILT(); }

void PetData::OnMasterChanged(bool /*canBeAttack*/, QELObject* /*target*/) { NOT_BUILT(); }

void PetData::FixedUpdateBattleBuffs() { NOT_BUILT(); }

// Configuration rows come back as shared_ptr, here and in the next two getters, so an empty result
// is possible in the type and should be tested before use.
std::shared_ptr<Conf::PetConf> PetData::BattleCnf() const { NOT_BUILT(); }

std::shared_ptr<Conf::PetUpgradeConf> PetData::UpCnf() const { NOT_BUILT(); }

std::shared_ptr<Conf::PetSkillConf> PetData::BattleSkillCnf() const { NOT_BUILT(); }

bool PetData::IsSecondSkill() const { NOT_BUILT(); }

// Takes no argument, so a caller cannot use it to pass a false value and undo the state that
// IsSecondSkill queries.
void PetData::SetSecondSkill() { NOT_BUILT(); }

void PetData::CheckMulSkills() { NOT_BUILT(); }

void PetData::ChangedMulSkillConf() { NOT_BUILT(); }

void PetData::SetInterruptSkills() { NOT_BUILT(); }

void PetData::SetRaidBoss() { NOT_BUILT(); }

void PetData::CopyRaidProperties() { NOT_BUILT(); }

// The skill timings are floats, whereas the attack and damage getters below return int.
float PetData::SkillInterval() const { NOT_BUILT(); }

float PetData::SkillDuration() const { NOT_BUILT(); }

float PetData::SkillDelay() const { NOT_BUILT(); }

float PetData::SkillStart() const { NOT_BUILT(); }

float PetData::SkillBuffDuration() const { NOT_BUILT(); }

// Works on a duration given by the caller, unlike SkillDuration, which takes no input. The buff
// variant below has the same shape, so the compiler will not catch one used for the other.
float PetData::GetRealSkillDuration(float /*duration*/) const { NOT_BUILT(); }

float PetData::GetRealBuffDuration(float /*duration*/) const { NOT_BUILT(); }

float PetData::SkillLeftTime() const { NOT_BUILT(); }

float PetData::FirstSkillLeftTime() const { NOT_BUILT(); }

// Input and result are both int, so a fractional result cannot reach the caller: 12.8 returned
// through an int becomes 12.
int PetData::GetRealSkillAtk(int /*attack*/) const { NOT_BUILT(); }

int PetData::RealDummyAtk() const { NOT_BUILT(); }

int PetData::LegacyHitPoints() const { NOT_BUILT(); }

int PetData::DungeonHitPoints() const { NOT_BUILT(); }

int PetData::DungeonAttackValue() const { NOT_BUILT(); }

int PetData::CustomSkillDamage() const { NOT_BUILT(); }

int PetData::CustomUpSkillDamage() const { NOT_BUILT(); }

float PetData::CustomSkillDuration() const { NOT_BUILT(); }

float PetData::CustomUpSkillDuration() const { NOT_BUILT(); }

bool PetData::CanControl() const { NOT_BUILT(); }

bool PetData::ShowPetLevel() const { NOT_BUILT(); }

Ref<QELObject> PetData::Owner() const { NOT_BUILT(); }

Ref<QELObject> PetData::Target() const { NOT_BUILT(); }

int PetData::Uid() const { NOT_BUILT(); }

bool PetData::InReplay() const { NOT_BUILT(); }

// Not const, unlike the getters around it, so it cannot be called through a const PetData.
int PetData::JobRepressVal() { NOT_BUILT(); }

bool PetData::InRunning() const { NOT_BUILT(); }

bool PetData::HasBlockAttack() const { NOT_BUILT(); }

bool PetData::HasBlockSkill() const { NOT_BUILT(); }

bool PetData::HasBlockSkillCd() const { NOT_BUILT(); }

// This and the next two predicates are separate questions with the same signature. Check which one
// a caller needs before replacing one with another.
bool PetData::CanSkill() const { NOT_BUILT(); }

bool PetData::CanUseSkill() const { NOT_BUILT(); }

bool PetData::CanAutoTriggerSkill() const { NOT_BUILT(); }

// autoSkill is passed on each call even though PetData also lists a field of that name; the two
// are distinct values.
void PetData::FixedUpdate(bool /*autoSkill*/) { NOT_BUILT(); }

void PetData::UseSkill() { NOT_BUILT(); }

void PetData::OnSkillDamage() { NOT_BUILT(); }

void PetData::OnSkillOver() { NOT_BUILT(); }

void PetData::StopSkill() { NOT_BUILT(); }

void PetData::SetPerfectSkillTime() { NOT_BUILT(); }

void PetData::RecoverySkillTime() { NOT_BUILT(); }

void PetData::SetSkillReduceCd() { NOT_BUILT(); }

void PetData::SetKillRewardCd() { NOT_BUILT(); }

// The command is a reference and cannot be null, while the damage command below arrives as a
// shared_ptr, which can be empty.
void PetData::PlayReplayUseSkill(const RCmdUseSkill& /*command*/) { NOT_BUILT(); }

void PetData::PlayReplaySkillDamage(const std::shared_ptr<RCmdSkillDamage>& /*command*/) {
  NOT_BUILT();
}

// The model is passed as a raw pointer, whereas UiPet hands it out as a Ref.
void PetData::SetBattleModel(UIQelPet* /*unit*/) { NOT_BUILT(); }

Ref<UIQelPet> PetData::UiPet() const { NOT_BUILT(); }

Ref<Hero> PetData::Master() const { NOT_BUILT(); }

void PetData::ClearMaster() { NOT_BUILT(); }

Ref<Hero> PetData::BindHero() const { NOT_BUILT(); }

// Overloads the const getter above by argument count, so BindHero(nullptr) selects this setter,
// not the getter.
void PetData::BindHero(Hero* /*hero*/) { NOT_BUILT(); }

void PetData::EnterBattleState() { NOT_BUILT(); }

// Returns a reference to the shared_ptr and is not const, so a const PetData cannot reach its
// observer through this method.
const std::shared_ptr<Gof::QelObserverProxy>& PetData::Observer() { NOT_BUILT(); }

void PetData::Notify() { NOT_BUILT(); }

// The shared_ptr lets the caller and the pet hold the same buff object, so a change made through
// one holder is visible to the other.
void PetData::AddBattleBuff(const std::shared_ptr<QuvData::BattleBuffData>& /*buff*/) {
  NOT_BUILT();
}

void PetData::ClearOppoBuffs(const std::string& /*buffId*/, int /*probability*/) { NOT_BUILT(); }

void PetData::ClearAllBattleBuffs() { NOT_BUILT(); }

std::shared_ptr<QuvData::BattleBuffData> PetData::GetBattleBuff(const std::string& /*id*/) const {
  NOT_BUILT();
}

// Returns a buff pointer as GetBattleBuff does, but is not const, so the caller can still inspect
// the buff the call concerns.
std::shared_ptr<QuvData::BattleBuffData> PetData::ClearBattleBuff(const std::string& /*id*/) {
  NOT_BUILT();
}

void PetData::InitDummyData() { NOT_BUILT(); }

int PetData::RealDamage(int /*damage*/, QELObject* /*target*/) { NOT_BUILT(); }

// Accepts only a PetData target, while RealDamage above accepts a QELObject.
int PetData::PetRealDamage(int /*damage*/, PetData* /*target*/) { NOT_BUILT(); }

// attacker and target have the same type and would compile if swapped. The attacker comes first.
int PetData::CalculatePetLevelRepress(int /*attack*/, PetData* /*attacker*/, PetData* /*target*/) {
  NOT_BUILT();
}

void PetData::OnInterruptCallback() { NOT_BUILT(); }

}  // namespace QelPet

namespace QelPet {

// Reopening the namespace does not create a second scope; this member belongs to the same PetData
// as those above.
float PetData::SkillFillAmount() const { NOT_BUILT(); }

}  // namespace QelPet
