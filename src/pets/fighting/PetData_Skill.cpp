// When a pet's skill is ready, and how it runs from its start to its end.
#include "config/core/GameplayConfManager.h"
#include "engine/time/Clock.h"
#include "game/objects/QELRandom.h"
#include "game/objects/RandomManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/buffs/RuntimeBufData.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/APetSkillCmd.h"
#include "pets/skills/PetCmdFactory.h"
#include "pets/skills/PetSkillConf.h"
#include "scripting/LuaBugDefine.h"

namespace QelPet {

// A column of the present skill; 0 without one.
template <class T>
static T ofSkill(const PetData& pet, T Conf::PetSkillConf::*column) {
  // T() is zero for numbers and empty for strings, so the getters built on this need no null check
  // of their own.
  const auto row = pet.BattleSkillCnf();
  return row ? (*row).*column : T();
}

// The item's reduction comes off the table value: 10 less 2 gives 8. The result is not held above
// zero; at zero or less SkillFillAmount answers full instead of dividing by it.
float PetData::SkillInterval() const {
  return ofSkill(*this, &Conf::PetSkillConf::interval) - (item ? item->MagReduceInterval() : 0);
}

float PetData::SkillDuration() const { return ofSkill(*this, &Conf::PetSkillConf::duration); }

float PetData::SkillDelay() const { return ofSkill(*this, &Conf::PetSkillConf::delay); }

float PetData::SkillStart() const { return ofSkill(*this, &Conf::PetSkillConf::first_duration); }

// The pause between two effects times their number: 0.5 with 6 times gives 3.
float PetData::SkillBuffDuration() const {
  return ofSkill(*this, &Conf::PetSkillConf::skill_interval) *
         float(ofSkill(*this, &Conf::PetSkillConf::skill_times));
}

// A negative bonus counts as zero, so an item can lengthen the skill but not shorten it.
// GetRealBuffDuration treats buffs alike.
float PetData::GetRealSkillDuration(float duration) const {
  return duration + (item ? std::max(item->MagicSkillDuration(), 0.0f) : 0);
}

float PetData::GetRealBuffDuration(float duration) const {
  return duration + (item ? std::max(item->MagicBuffDuration(), 0.0f) : 0);
}

float PetData::SkillLeftTime() const { return std::max(SkillInterval() - mSkElpaseTime, 0.0f); }

float PetData::FirstSkillLeftTime() const {
  return std::max(SkillStart() - mFirstElapseTime, 0.0f);
}

// Not capped at 1, because StepCooldown goes on counting after the skill is ready: 12 of 10 gives
// 1.2.
float PetData::SkillFillAmount() const {
  const float whole = SkillInterval();
  return whole > 0 ? mSkElpaseTime / whole : 1;
}

int PetData::GetRealSkillAtk(int attack) const {
  return item ? item->GetRealSkillAtk(attack) : attack;
}

int PetData::RealDummyAtk() const {
  return GetRealSkillAtk(ofSkill(*this, &Conf::PetSkillConf::skill_atk));
}

// Without an item this and the three getters after it answer -1, which sets that case apart from a
// value of 0.
int PetData::CustomSkillDamage() const { return item ? item->CustomSkillDamage() : -1; }

int PetData::CustomUpSkillDamage() const { return item ? item->CustomUpSkillDamage() : -1; }

float PetData::CustomSkillDuration() const { return item ? item->CustomSkillDuration() : -1; }

float PetData::CustomUpSkillDuration() const { return item ? item->CustomUpSkillDuration() : -1; }

bool PetData::HasBlockAttack() const { return mBufData->HasBlockAttack(); }

bool PetData::HasBlockSkill() const { return mBufData->HasBlockSkill(); }

bool PetData::HasBlockSkillCd() const { return mBufData->HasBlockSkillCd(); }

// Looks at the pet's own condition and the cooldown; the wait at the start of a fight and the
// rules of the skill's row are left to CanUseSkill.
bool PetData::CanSkill() const {
  return InRunning() && !mStandby && !HasBlockSkill() && mSkElpaseTime >= SkillInterval();
}

// The opening wait holds back only pets that are not friends. A pet without a row passes, and the
// cast is there because the row's check wants a pet it may change.
bool PetData::CanUseSkill() const {
  if (HasBlockSkill() || (!friend_ && mFirstElapseTime < SkillStart())) return false;
  const auto row = BattleSkillCnf();
  return !row || row->CanUseSkillEx(const_cast<PetData*>(this));
}

// A further condition for skills that start by themselves. One asked for through mSkillAsked
// starts without it.
bool PetData::CanAutoTriggerSkill() const {
  const auto row = BattleSkillCnf();
  return !row || row->CanTriggerSkillEx(const_cast<PetData*>(this));
}

// Who carries out what it does by itself goes by its own flag, not by that of its scene.
void PetData::FixedUpdate(bool /*autoSkill*/) {
  // Keeps this record alive to the end of the step, even if a command or buff run from here lets
  // go of the last other reference.
  const auto kept = shared_from_this();
  const float step = Clock::stepTime();
  // The request is used up whether or not it can be met, so one that comes too early is not
  // remembered. It stands before StepSkill so that a skill begun here already counts this step.
  if (std::exchange(mSkillAsked, false) && CanSkill() && CanUseSkill()) UseSkill();
  StepSkill(step);
  StepCooldown(step);
  FixedUpdateBattleBuffs();
  if (InRunning() && mDmyData) mDmyData->DummyUpdate(step);
}

// Runs a begun skill: it strikes in the first step past SkillDelay and ends in the first past
// SkillDuration. The end is tested first, so a strike needs a step that falls between the two.
// With 0.5 and 2, a step to 0.52 strikes and one to 2.02 ends it.
void PetData::StepSkill(float step) {
  if (!InRunning() || btMode != BattleMode::Skill || InReplay()) return;
  mUsedElpaseTime += step;
  if (mUsedElpaseTime > SkillDuration()) return OnSkillOver();
  if (!mCanDamage || mUsedElpaseTime <= SkillDelay()) return;
  // Cleared before the strike, so that a skill strikes once. StopSkill reads the same flag to
  // learn whether that has happened.
  mCanDamage = false;
  OnSkillDamage();
}

// The cooldown stands still while a skill runs, because only BattleMode::Battle lets it count;
// blocked cooldowns and pets not running stand still too.
void PetData::StepCooldown(float step) {
  if (!InRunning() || HasBlockSkillCd() || btMode != BattleMode::Battle || !mRtData.EnableSkill()) {
    return;
  }
  mSkElpaseTime += step;
  if (autoSkill && !InReplay() && WantsSkill(step)) UseSkill();
}

// Besides answering, this counts the opening wait that CanUseSkill tests, so it must run once a
// step and no more. Defense and GodOfWar pets have no such wait: they start a skill only while
// attacking, and ask the row directly.
bool PetData::WantsSkill(float step) {
  const bool guards = mRole == PetRoleSk::Defense;
  if (!guards && mRole != PetRoleSk::GodOfWar) {
    mFirstElapseTime += step;
    return CanSkill() && CanUseSkill() && CanAutoTriggerSkill();
  }
  if (!mPet || mPet->State() != STATE_Attack || !CanSkill()) return false;
  if (guards && !Conf::GameplayConfManager::Instance()->HasDefensePetSkill()) return false;
  const auto row = BattleSkillCnf();
  // Here a missing row means no skill, whereas CanUseSkill lets it pass.
  return row && row->CanUseSkillEx(this);
}

// Resets the cooldown and the skill's own clock and changes the mode before anyone is told, so
// that the command and the listeners already find a pet in its skill. The command hears 1 here, 2
// in OnSkillDamage and 3 in OnSkillOver.
void PetData::UseSkill() {
  mSkElpaseTime = 0;
  btMode = BattleMode::Skill;
  mUsedElpaseTime = 0;
  const auto row = BattleSkillCnf();
  const Ref<QELObject> target = mPet ? mPet->target() : nullptr;
  mSkillCmd =
      PetCmdFactory::Instance()->NewSkillCmd(row ? row->skill_id : "", shared_from_this(), target);
  if (mSkillCmd) mSkillCmd->OnSkillStateChanged(1);
  mBdStatus.Value(static_cast<int>(NotifyStatus::SkillStart));
  mCanDamage = true;
  const auto record = std::dynamic_pointer_cast<RCmdUseSkill>(
      PetReplayManager::Instance()->AddUseSkillRecord(mPet));
  const Ref<QELObject> picked = mPet ? mPet->CustomTgt() : nullptr;
  // -1 records that no target was picked by hand; PlayReplayUseSkill takes up only ids from 0.
  if (record) record->customUid = picked ? picked->uID : -1;
}

void PetData::OnSkillDamage() {
  // The local copy keeps the command alive during its own call, even if that call ends the skill
  // and clears mSkillCmd.
  if (const auto command = mSkillCmd) command->OnSkillStateChanged(2);
  mBdStatus.Value(static_cast<int>(NotifyStatus::SkillDamage));
}

// The mode goes back first, so StepCooldown counts again within the same step. The command hears
// of the end before it is let go, and CheckMulSkills comes last, when nothing of the old skill is
// left.
void PetData::OnSkillOver() {
  btMode = BattleMode::Battle;
  if (const auto command = mSkillCmd) command->OnSkillStateChanged(3);
  mBdStatus.Value(static_cast<int>(NotifyStatus::SkillOver));
  mUsedElpaseTime = 0;
  mSkillCmd = nullptr;
  CheckMulSkills();
}

// Takes away two effects by name, then ends the skill in the usual way. Outside a skill it does
// nothing, so OnSkillOver does not run twice.
void PetData::OnInterruptCallback() {
  if (btMode != BattleMode::Skill) return;
  if (mPet) {
    mPet->RemoveEffectRef("SeckillStart");
    mPet->RemoveEffectRef("SeckillDamage");
  }
  OnSkillOver();
}

void PetData::StopSkill() {
  if (!mPet || mPet->State() != STATE_Skill || IsSecondSkill()) return;
  // Read before OnSkillOver, so that nothing set off by the end can change the answer.
  const bool struck = !mCanDamage;
  OnSkillOver();
  // With the switch at 1 or more, a skill that has struck keeps its cooldown from zero; otherwise
  // the time is filled up again.
  if (QuvLua::LuaBugDefine::FixedStopSkillBug < 1 || !struck) SetPerfectSkillTime();
}

// Sets the elapsed time so that the skill is ready at once, or for a boss after boss_interrupt_cd:
// with an interval of 10 and 3 for the boss, 7 have passed and 3 are left.
void PetData::SetPerfectSkillTime() {
  mSkElpaseTime =
      SkillInterval() - (mIsBoss ? ofSkill(*this, &Conf::PetSkillConf::boss_interrupt_cd) : 0);
}

void PetData::RecoverySkillTime() {
  RecoverySkillTime(ofSkill(*this, &Conf::PetSkillConf::recoveryCd));
}

void PetData::SetSkillReduceCd() {
  const int rate = item ? item->MagicReduceRate() : 0;
  // A rate below 1 returns before the draw and uses up no random number of this pet. Past this
  // line there must be an item, since without one the rate is 0.
  if (rate < 1 || RandomManager::instance()->Get(Uid()).Rand(100) > rate) return;
  RecoverySkillTime(item->MagicReduceCd());
}

void PetData::SetKillRewardCd() {
  const float seconds = item ? item->MagicKillCd() : 0;
  if (seconds <= 0) return;
  RecoverySkillTime(seconds);
  if (mBloodObv) mBloodObv->OnBloodSacrificeChanged();
}

// Shows a recorded start without UseSkill, so no command is made and no cooldown reset. Targets
// are set before the status changes, so that listeners to SkillStart find them.
void PetData::PlayReplayUseSkill(const RCmdUseSkill& command) {
  if (!BattleSkillCnf()) return;
  const auto scene = QELCamera::ActiveScene();
  const Ref<QELObject> target = scene->GetObjectFromID(command.tgtUid, false);
  if (mPet && target) mPet->target(target);
  if (mPet && command.customUid >= 0) {
    mPet->SetCustomTgtEffect(scene->GetObjectFromID(command.customUid, false));
  }
  mBdStatus.Value(static_cast<int>(NotifyStatus::SkillStart));
}

// The row deals with the recorded targets; the status follows, as it does in OnSkillDamage.
void PetData::PlayReplaySkillDamage(const std::shared_ptr<RCmdSkillDamage>& command) {
  const auto row = BattleSkillCnf();
  if (!row) return;
  row->OnSkillDamageTargets(this, command.get());
  mBdStatus.Value(static_cast<int>(NotifyStatus::SkillDamage));
}

}  // namespace QelPet
