/*
 * Keeps what a pet is in battle: its table rows, current skill, hit points, buffs, ties to unit
 * and heroes, and the rates by which it hurts other pets. Rows are looked up on first use and then
 * kept, so the boss flag and the level must be set before anything asks for them. Buff calls go on
 * to mBufData, some of them only while the pet is running. A decoy is an ordinary record with
 * PetDummyData added, which ends its life by a message to its unit.
 */
#include "pets/fighting/PetData.h"

#include "battle/units/Hero.h"
#include "battle_session/replay/ReplayManager.h"
#include "config/pets/PetConf.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetMoshenConf.h"
#include "config/pets/PetRepressConfManager.h"
#include "config/units/JobRepressConf.h"
#include "engine/time/Clock.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELRandom.h"
#include "game/objects/RandomManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pet_modes/battle/PetDungeonScenemanager.h"
#include "pet_modes/battle/PetPvpScenemanager.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/PetReplayScenemanager.h"
#include "pets/buffs/BattleBuffData.h"
#include "pets/buffs/RecoveryHpExtra.h"
#include "pets/buffs/RuntimeBufData.h"
#include "pets/collection/UpgradeItemConf.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/PetSkillConf.h"
#include "scripting/LuaBugDefine.h"

namespace QelPet {

DESCRIBE_ENUM(PetData_BattleMode) { MEMBERS(None, Standby, Battle, Skill, Destroy); }

DESCRIBE_ENUM(PetData_NotifyStatus) { MEMBERS(None, SkillStart, SkillDamage, SkillOver); }

DESCRIBE_ENUM(PetData_PetRoleSk) { MEMBERS(None, Normal, Puppet, GodOfWar, Defense); }

DESCRIBE(IBloodSacrifice) {}

DESCRIBE(PetDummyData) {}

// The life span is worked out once, so later changes to the skill do not alter it. The data must
// not be null.
PetDummyData::PetDummyData(PetData* data)
    : mStartTime(Clock::now()), mSurvivalTime(data->RealSkillDuration()), mData(data) {}

// Game time, so that decoys live as long at every speed and in every replay.
void PetDummyData::DummyUpdate(float /*step*/) {
  // Measures from the start time and does not add up steps. A decoy with 5 seconds is still there
  // at exactly 5 and times out at the first update after that.
  if (!mData || mSurvivalTime >= float(Clock::now() - mStartTime)) return;
  mState.Value(static_cast<int>(DummySk::Timeout));
  OnPetTimeout();
}

void PetDummyData::OnPetTimeout() {
  const Ref<UIQelPet> unit = mData->UiPet();
  // The unit is told to destroy itself, being both sender and receiver. Without a unit there is
  // nobody to tell.
  if (unit) MessageRouter::instance()->SendSetStateMessage(STATE_Destroy, unit->uID, unit->uID, 0);
}

DESCRIBE_ENUM(PetDummyData::DummySk) { MEMBERS(None, Timeout); }

DESCRIBE(RuntimePetData) {}

RuntimePetData::Extras RuntimePetData::GetAttackExtraDatas(
    const std::shared_ptr<PetData>& data) const {
  // Decoys get no extras, nor do pets without an item or a row for it.
  if (!data || data->IsDummy() || !data->item) return {};
  const auto row = data->item->AtkExtraUpConf();
  if (!row) return {};
  Extras extras = GetExtraCdDatas(data, *row);
  const Extras healing = GetExtraHpDatas(data, *row);
  extras.insert(extras.end(), healing.begin(), healing.end());
  return extras;
}

RuntimePetData::Extras RuntimePetData::GetExtraCdDatas(const std::shared_ptr<PetData>& data,
                                                       const Conf::AttackExtraUpConf& row) const {
  Extras extras;
  const auto add = [&](float seconds, bool forOthers) {
    // A value of 0 or less means that the row does not grant this extra. With 2 for itself and 0
    // for others, the list holds one extra.
    if (seconds <= 0) return;
    const auto extra = std::make_shared<QuvData::RecoveryCdExtra>(data);
    extra->SetRecoveryCd(seconds);
    extra->SetCustomTarget(forOthers);
    extras.push_back(extra);
  };
  add(row.cd_self_val, false);
  add(row.cd_other_val, true);
  return extras;
}

RuntimePetData::Extras RuntimePetData::GetExtraHpDatas(const std::shared_ptr<PetData>& data,
                                                       const Conf::AttackExtraUpConf& row) const {
  Extras extras;
  const auto add = [&](int hitPoints, bool forOthers) {
    if (hitPoints <= 0) return;
    const auto extra = std::make_shared<QuvData::RecoveryHpExtra>(data);
    extra->SetRecoveryHp(hitPoints);
    extra->SetCustomTarget(forOthers);
    extras.push_back(extra);
  };
  // Boss battles have columns of their own for healing. This reads the active scene, so there must
  // be one.
  const bool boss = QELCamera::ActiveScene()->InPetBossMode();
  add(boss ? row.hp_other_val_boss : row.hp_other_val, true);
  add(boss ? row.hp_self_val_boss : row.hp_self_val, false);
  return extras;
}

DESCRIBE(PetData, AvatarData, Hero_ISlave) {
  FIELDS(raidLevel, raidAtk, raidRemainHp, raidTotal, sel_mode, item, eMode, btMode, autoSkill,
         state, is_master, bossShowLevel);
}

// The other constructors come through here, so their buffs get the interrupt callback too.
PetData::PetData()
    : mBufData(RuntimeBufData::NewInstance({Owner::always(), [this] { OnInterruptCallback(); }})) {}

// Without a table row the object id is 0. The pet itself must not be null, as its level is read.
PetData::PetData(const std::shared_ptr<PetItem>& pet)
    : PetData(pet, pet->Cnf() ? pet->Cnf()->objectID : 0) {}

PetData::PetData(const std::shared_ptr<PetItem>& pet, int objectId) : PetData() {
  objectID = objectId;
  item = pet;
  level = pet->pet_level;
}

void PetData::SetMaster(Hero* hero) { mMaster = hero; }

void PetData::OnMasterChanged(bool canBeAttack, QELObject* target) {
  // The unit hears of it only when canBeAttack is true; otherwise the call has no effect.
  if (canBeAttack && mPet) mPet->OnMasterChanged(canBeAttack, target);
}

void PetData::FixedUpdateBattleBuffs() {
  if (InRunning()) mBufData->FixedUpdateBattleBuffs();
}

std::shared_ptr<Conf::PetConf> PetData::BattleCnf() const {
  // Once found, the row stays, whatever IsBoss is set to later. A lookup that found nothing is
  // tried again on the next call.
  if (!mBtlCfg && item) {
    mBtlCfg = Conf::PetConfManager::Instance()->GetConf(item->pet_id, mIsBoss);
  }
  return mBtlCfg;
}

std::shared_ptr<Conf::PetUpgradeConf> PetData::UpCnf() const {
  // Belongs to the level at the first call; a later change of pet_level does not fetch another
  // row.
  if (!mUpCfg && BattleCnf()) mUpCfg = BattleCnf()->GetUpgradeConf(item->pet_level);
  return mUpCfg;
}

std::shared_ptr<Conf::PetSkillConf> PetData::BattleSkillCnf() const {
  // A pet starts with its first skill. SetSecondSkill and ChangedMulSkillConf replace the kept
  // row, and that is what makes another skill the current one.
  if (!mBtlSkillCfg && BattleCnf()) {
    mBtlSkillCfg = Conf::PetConfManager::Instance()->GetSkillConf(BattleCnf()->skill_id_1, mIsBoss);
  }
  return mBtlSkillCfg;
}

bool PetData::IsSecondSkill() const {
  // Reads the kept row directly, so asking does not itself choose a skill.
  return mBtlSkillCfg && BattleCnf() && mBtlSkillCfg->skill_id == BattleCnf()->skill_id_2;
}

void PetData::SetSecondSkill() {
  const auto row = BattleCnf();
  // A pet with one skill keeps what it has.
  if (!row || row->skill_id_2.empty()) return;
  mBtlSkillCfg = Conf::PetConfManager::Instance()->GetSkillConf(row->skill_id_2, mIsBoss);
}

void PetData::CheckMulSkills() {
  if (mMulSkills) ChangedMulSkillConf();
}

void PetData::ChangedMulSkillConf() {
  const auto row = BattleCnf();
  if (!row || row->skill_id_2.empty()) return;
  const std::string current = mBtlSkillCfg ? mBtlSkillCfg->skill_id : "";
  // From the first skill to the second, and from any other to the first. A pet whose skill was not
  // looked up yet therefore gets the first.
  const std::string& next = current == row->skill_id_1 ? row->skill_id_2 : row->skill_id_1;
  if (next != current) {
    mBtlSkillCfg = Conf::PetConfManager::Instance()->GetSkillConf(next, mIsBoss);
  }
}

void PetData::SetInterruptSkills() {
  // Reads the current skill, so the skill has to be chosen before this call.
  const auto row = BattleSkillCnf();
  if (row && !row->interrupt_skills.empty()) mBufData->SetInterruptSkills(row->interrupt_skills);
}

// Needs IsBoss set before it, as the second skill is looked up by that flag. The second skill
// comes before the interrupts, which are read from its row. As the skills now alternate, the next
// CheckMulSkills goes back to the first.
void PetData::SetRaidBoss() {
  mIsRaidBoss = true;
  SetMulSkills(true);
  SetSecondSkill();
  SetInterruptSkills();
}

void PetData::CopyRaidProperties() {
  // The level is written into the item too, so everything that shares the item sees the raid
  // level.
  item->pet_level = level = bossShowLevel = raidLevel;
  autoSkill = true;
  eMode = item->EmMode();
}

int PetData::LegacyHitPoints() const {
  const auto row = UpCnf();
  const auto stars = item->star > 0 ? item->StarUpCf() : nullptr;
  // The star bonus grows with the level: 1000 from the row, 20 a level at level 10 and a share of
  // 50 make 1250. A missing row adds 0.
  return (row ? row->hitPoints : 0) + (stars ? stars->extra_hp * item->pet_level : 0) +
         MoshenShare(&Conf::PetMoshenUpConf::hitPoint);
}

int PetData::DungeonHitPoints() const {
  using Fixes = QuvLua::LuaBugDefine;
  // Each of these two roles has a switch of its own, and above 0 it brings back the legacy figure
  // for that role.
  if ((Fixes::FixedPetGodWarHp > 0 && mRole == PetRoleSk::GodOfWar) ||
      (Fixes::FixedPetDefenseHp > 0 && mRole == PetRoleSk::Defense)) {
    return LegacyHitPoints();
  }
  const auto row = UpCnf();
  const auto stars = item->star > 0 ? item->StarUpCf() : nullptr;
  return (row ? row->normalHitPoints : 0) + (stars ? stars->normal_extra_hp * item->pet_level : 0) +
         MoshenShare(&Conf::PetMoshenUpConf::hitPoint);
}

int PetData::DungeonAttackValue() const {
  // Stars add nothing here, unlike in the hit points.
  const auto row = UpCnf();
  return (row ? row->normalAttackValue : 0) +
         MoshenShare(&Conf::PetMoshenUpConf::displayAttackValue);
}

// What its second nature adds, once it has one.
int PetData::MoshenShare(int Conf::PetMoshenUpConf::*column) const {
  // The column is a parameter, so hit points and attack share one rule. prop_times is a
  // percentage: 250 at 150 gives 375, and 33 at 50 gives 16, as the fraction is dropped. If either
  // row is missing, the share is 0.
  const auto row = item->IsMoshen() ? item->MoshenUpCnf() : nullptr;
  const auto stars = row ? item->MoshenStarUpCf() : nullptr;
  return stars ? (*row).*column * stars->prop_times / 100 : 0;
}

bool PetData::ShowPetLevel() const {
  const auto scene = QELCamera::ActiveScene();
  return dynamic_cast<PetDungeonScenemanager*>(scene.get()) ||
         dynamic_cast<PetPvpScenemanager*>(scene.get()) ||
         dynamic_cast<PetReplayScenemanager*>(scene.get());
}

bool PetData::CanControl() const { return item && item->EmMode() == PetItem::EmbattleMode::Main; }

Ref<QELObject> PetData::Owner() const {
  // The unit comes first, even if a hero is bound as well. With neither, the result is null,
  // Target is null and Uid is 0.
  return mPet ? static_cast<QELObject*>(mPet.get()) : mHero.get();
}

Ref<QELObject> PetData::Target() const {
  const Ref<QELObject> owner = Owner();
  return owner ? owner->target() : nullptr;
}

int PetData::Uid() const {
  const Ref<QELObject> owner = Owner();
  return owner ? owner->uID : 0;
}

// Records with events tell what pets do. With others they decide again, as everybody does.
bool PetData::InReplay() const {
  const Ref<ReplayManager> main = ReplayManager::instance();
  return main &&
         ((main->isReplay && main->hasRcEvents) || PetReplayManager::Instance()->InReplaying());
}

// Reading sets it back to 0, so a share is reported once and a second reader gets 0.
int PetData::JobRepressVal() { return std::exchange(mJobRepressVal, 0); }

bool PetData::InRunning() const {
  // Goes by btMode and not by mStandby. A pet whose mode is still None counts as running.
  return btMode != BattleMode::Standby && state != STATE_Destroy && state != STATE_ReplayDestroy;
}

void PetData::SetBattleModel(UIQelPet* unit) { mPet = unit; }

Ref<UIQelPet> PetData::UiPet() const { return mPet; }

Ref<Hero> PetData::Master() const { return mMaster; }

void PetData::ClearMaster() {
  // shared_from_this needs a record that a shared_ptr already owns, and throws for any other.
  if (mMaster) mMaster->RemoveSlave(shared_from_this());
}

Ref<Hero> PetData::BindHero() const { return mHero; }

void PetData::BindHero(Hero* hero) { mHero = hero; }

void PetData::EnterBattleState() {
  btMode = BattleMode::Battle;
  // The unit has to be set by SetBattleModel before this, or it is not registered as an observer.
  if (mPet) Observer()->AddObserver(mPet);
}

const std::shared_ptr<Gof::QelObserverProxy>& PetData::Observer() {
  // Made on first use, so Notify works even when nobody has registered.
  if (!mObserver) mObserver = Gof::QelObserverProxy::NewInstance();
  return mObserver;
}

void PetData::Notify() { Observer()->OnDataChanged(); }

void PetData::AddBattleBuff(const std::shared_ptr<QuvData::BattleBuffData>& buff) {
  // A buff for a pet on standby or already destroyed is dropped. Without a unit the uid passed is
  // 0.
  if (InRunning()) mBufData->AddBattleBuff(buff, mPet ? mPet->uID : 0);
}

void PetData::ClearOppoBuffs(const std::string& buffId, int probability) {
  mBufData->ClearOppoBuffs(buffId, probability, mPet ? mPet->uID : 0);
}

void PetData::ClearAllBattleBuffs() { mBufData->ClearAllBattleBuffs(); }

std::shared_ptr<QuvData::BattleBuffData> PetData::GetBattleBuff(const std::string& id) const {
  return mBufData->GetBattleBuff(id);
}

std::shared_ptr<QuvData::BattleBuffData> PetData::ClearBattleBuff(const std::string& id) {
  return mBufData->ClearBattleBuff(id);
}

void PetData::InitDummyData() {
  // From here on IsDummy is true. The constructor asks this record for its skill duration, so the
  // item and the boss flag must be in place.
  mDmyData = std::make_shared<PetDummyData>(this);
  mRtData.SetSkill(false);
}

int PetData::RealDamage(int damage, QELObject* target) {
  const auto* const pet = dynamic_cast<UIQelPet*>(target);
  // Level and job count between pets only; a target of another kind, or none, takes the damage
  // unchanged.
  return pet ? PetRealDamage(damage, pet->Data().get()) : damage;
}

int PetData::PetRealDamage(int damage, PetData* target) {
  return target ? CalculatePetLevelRepress(damage, this, target) : damage;
}

// Returns the attack as a percentage made of a level rate and a job share. An attack of 200 with a
// level rate of 90 and a job share of 20 gives 110 percent, so 220. The share is left with the
// target, where JobRepressVal picks it up. Both pets need an item, unless one is a defense pet.
int PetData::CalculatePetLevelRepress(int attack, PetData* attacker, PetData* target) {
  if (attacker->IsDefensePet() || target->IsDefensePet()) return attack;
  auto* const tables = Conf::PetRepressConfManager::Instance();
  // Looked up by target level minus attacker level: 40 against 45 asks for 5, and 45 against 40
  // for -5. With no row the rate is 100.
  const auto levels = tables->GetRepressConf(target->item->pet_level - attacker->item->pet_level);
  float rate = levels ? levels->atk_val : 100;
  // Clears what an earlier hit left, in case this one has no job share.
  target->JobRepressVal(0);
  const auto own = attacker->BattleCnf(), other = target->BattleCnf();
  int job = 0;
  // Decoys are left out of the job share, but the level rate still applies to them.
  if (!attacker->IsDummy() && !target->IsDummy() && own && other) {
    job = tables->GetJobRepressLevel(own->profession_type, other->profession_type);
    // Different attack types double the step, so 1 becomes 2 and -1 becomes -2, before the rate is
    // looked up.
    if (own->attack_type != other->attack_type) job *= 2;
  }
  if (job != 0) {
    // The sign of the step decides whether the rate is added or taken away.
    const int share = tables->GetJobRepressRate(job) * (job > 0 ? 1 : -1);
    rate += float(share);
    target->JobRepressVal(share);
  } else if (!levels) {
    return attack;
  }
  return num::toInt(rate * float(attack) / 100.0f);
}

}  // namespace QelPet
