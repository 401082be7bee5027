// How a pet fights: its swings, its skill and the pause after it, arrows, hits and death.
#include "battle/units/AttackComponent.h"
#include "battle/units/AttackMsg.h"
#include "battle/units/Hero.h"
#include "config/pets/PetBuffConfManager.h"
#include "config/pets/PetConf.h"
#include "config/pets/PetEffectConf.h"
#include "config/pets/PetRepressConfManager.h"
#include "config/pets/PetUsedCfxConf.h"
#include "engine/draw/Material.h"
#include "engine/draw/Renderer.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "game/QELUtility.h"
#include "game/animation/AnimControl.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pet_modes/battle/PetDungeonScenemanager.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/ReplayData.h"
#include "pet_modes/battle_screens/UIPetBattleManager.h"
#include "pets/buffs/DisplayBuffData.h"
#include "pets/buffs/RecoveryHpExtra.h"
#include "pets/buffs/RuntimeBufData.h"
#include "pets/collection/PetManager.h"
#include "pets/effects/DummySurvivalTimeBar.h"
#include "pets/effects/EffectUtils.h"
#include "pets/effects/ParabolaArrow.h"
#include "pets/effects/PetArrowManager.h"
#include "pets/effects/PetAttackAssets.h"
#include "pets/effects/PetMaterialHelper.h"
#include "pets/effects/UIQelEffectRef.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/MirrorOfDummyConf.h"
#include "ui/above_objects/HealthBar.h"

using Conf::UsedApplySk;

namespace QelPet {

void UIQelPet::StateAttack() {
  // A positive replay counter drops to 0 and a negative one stays: 3 becomes 0, but -2 remains -2.
  mReplayCounter = std::min(mReplayCounter, 0);
  mCurState = STATE_Attack;
  if (mAnim) {
    mAnim->ActionChange(AnimationType::Attack, false);
    // StartSkill writes the skill's duration into this same field, so each attack must put the
    // swing interval back.
    mAnim->AttackActionCompleteTime = mAttackComponent->interval();
    if (mTarget) Face(mTarget->node().position() - node().position());
    // The two hooks are bound only while they are empty, so repeated attacks don't bind them again
    // and a delegate set elsewhere is kept.
    if (!mAnim->attackActionDelegate) {
      mAnim->attackActionDelegate = {this, &UIQelPet::AttackDelegate};
    }
    if (!mAnim->attackCompleteDelegate) {
      mAnim->attackCompleteDelegate = {this, &UIQelPet::AttackCompleteDelegate};
    }
    if (mNeedCompleteAttack) mAnim->SetPetCompleteAttack();
  }
  PlayRepressEffect();
}

// The hit comes first and the target is checked afterwards, because the blow itself may have left
// it unable to be attacked. A lost target is then dropped. A GodOfWar does not ask for a new one
// here, and in a replay the target is left as it is. The hit effect and sound play in every case.
void UIQelPet::AttackDelegate() {
  if (mTarget) mAttackComponent->PetAttack({this, &UIQelPet::CalculatePetLevelRepress});
  if (!mData->InReplay() && (!mTarget || !mTarget->CanBeAttack())) {
    target(nullptr);
    if (mData->Role() != PetData::PetRoleSk::GodOfWar) needReseek(true);
  }
  PlayUsedEffect(UsedApplySk::Hitted);
  PlayUsedSound(UsedApplySk::Hitted);
}

int UIQelPet::CalculatePetLevelRepress(int atk, QELObject* tgt) {
  return mData->RealDamage(atk, tgt);
}

// The pet goes on with the same target only while that can be attacked, is within reach and no new
// search is asked for. Otherwise it returns to seeking, which settles the request, so the flag is
// cleared. In a replay it decides nothing itself.
void UIQelPet::AttackCompleteDelegate() {
  if (mData->InReplay()) return;
  if (mTarget && mTarget->CanBeAttack() && !mNeedReseek && Reaches(*mTarget)) return;
  TellState(STATE_Seek);
  mNeedReseek = false;
}

void UIQelPet::SetAttackExtras() {
  // This runs again when a boss recovers, so the old extras must be detached before the list is
  // replaced, or they would stay attached.
  ClearAttackExtras();
  mAtkExtras = mData->RuntimeData().GetAttackExtraDatas(mData);
  for (const auto& extra : mAtkExtras) extra->Attach(this, this);
}

void UIQelPet::ClearAttackExtras() {
  for (const auto& extra : mAtkExtras) extra->Detach(this);
  mAtkExtras.clear();
}

void UIQelPet::OnAttackTriggered(int damage) {
  // The loop runs over a copy, so the list may be cleared or rebuilt during a trigger without
  // breaking the loop or freeing an extra in use.
  const auto extras = mAtkExtras;
  for (const auto& extra : extras) extra->Trigger(damage);
}

void UIQelPet::OnDataChanged(Gof::ASubject* extra) {
  // The cast inside is dereferenced unchecked, so call this only once the extra's kind is known,
  // as both lines below do. Other kinds of extra show nothing.
  const auto show = [&](UsedApplySk kind) {
    const Ref<QELObject> helped = dynamic_cast<QuvData::AttackExtra*>(extra)->EffectTarget();
    EffectUtils::PlayUsedTgtEffect(mData.get(), kind, helped, -1);
  };
  if (dynamic_cast<QuvData::RecoveryCdExtra*>(extra)) show(UsedApplySk::AtkCdCfx);
  if (dynamic_cast<QuvData::RecoveryHpExtra*>(extra)) show(UsedApplySk::AtkHpCfx);
}

void UIQelPet::AddCustomArrow() {
  const Ref<PetAttackAssets> assets = PetAttackAssets::Instance();
  const auto row = assets ? assets->GetAttackConf(mData->item->pet_id) : nullptr;
  if (row && row->arrow_type == int(PetAttackAssets::ArrowSk::Parabola)) {
    AddParabolaArrow(row.get());
  } else {
    // A species without a row also comes here. The row is then null, and the arrow keeps the speed
    // that SetArrowConfs gave it.
    AddStraightArrow(row.get());
  }
}

bool UIQelPet::HasLivingTarget() const {
  return mTarget && mTarget->State() != STATE_Destroy && mTarget->State() != STATE_ReplayDestroy;
}

// An arrow is shot only at a target that is in neither destroyed state. Otherwise the target is
// dropped and a new search is asked for, with no arrow and no sound.
void UIQelPet::ShootTarget() {
  if (HasLivingTarget()) return ShootArrow();
  target(nullptr);
  needReseek(true);
}

void UIQelPet::ShootArrow() {
  AddCustomArrow();
  PlayUsedSound(UsedApplySk::StartAttack);
}

void UIQelPet::AddStraightArrow(const AttackArrowConf* row) {
  const auto arrow = std::make_shared<QuvData::StraightArrow>();
  SetArrowConfs(*arrow);
  // This must follow SetArrowConfs, which writes flySpeed too: first the default, then the
  // effect's own speed, and last the row's speedX, which wins.
  if (row) arrow->flySpeed = row->speedX;
  PetArrowManager::Instance()->AddArrow(arrow);
}

void UIQelPet::AddParabolaArrow(const AttackArrowConf* row) {
  const auto arrow = std::make_shared<QuvData::ParabolaArrow>();
  SetArrowConfs(*arrow);
  if (row) arrow->SetParabolaArgs(row->speedX, row->speedY);
  PetArrowManager::Instance()->AddArrow(arrow);
}

void UIQelPet::SetArrowConfs(QuvData::QelPetArrow& arrow) {
  // Damage and target are read at the moment of the shot, so this belongs right before the launch.
  arrow.damage = mAttackComponent->damage();
  arrow.sender = mData;
  arrow.recever = mTarget;
  arrow.flySpeed = PetAttackAssets::dftSpeedX;
  arrow.SetDamageDelegate({this, &UIQelPet::OnAttackTriggered});
  SetFlyArrowSpeed(arrow, UsedApplySk::AttackShoot);
  arrow.SetArrow(NewUsedCfxInst(UsedApplySk::AttackShoot, true),
                 Conf::PetBuffConfManager::Instance()->GetEffectConf(
                     GetUsedCfxName(UsedApplySk::AttackShoot)));
}

void UIQelPet::SetFlyArrowSpeed(QuvData::QelPetArrow& arrow, UsedApplySk kind) {
  const auto row = Conf::PetBuffConfManager::Instance()->GetEffectConf(GetUsedCfxName(kind));
  // A missing row or a speed of 0 leaves the speed the arrow already has.
  if (row && row->flySpeed > 0) arrow.flySpeed = row->flySpeed;
}

void UIQelPet::OnSkillStatusChanged(int status) {
  if (status == int(PetData::NotifyStatus::SkillStart)) StartSkill();
  if (status == int(PetData::NotifyStatus::SkillDamage)) OnSkillDamage();
  if (status == int(PetData::NotifyStatus::SkillOver)) OnSkillOver();
}

void UIQelPet::OnDataChanged() {
  // The record's present status is handled as if it had just changed. Before a record is set there
  // is nothing to do.
  if (mData) OnSkillStatusChanged(mData->BindableStatus().Value());
}

void UIQelPet::StartSkill() {
  mCurState = STATE_Skill;  // the last state stays: it goes back there
  // Without an animation control the state still changes, but the start effect, sound and
  // cinematics are all left out.
  if (!mAnim) return;
  mAnim->AttackSDelayTime = mData->SkillDelay();
  mAnim->AttackActionCompleteTime = mData->SkillDuration();
  mAnim->SetSecKill(mData->IsSecondSkill());
  mAnim->ActionChange(AnimationType::SAttack, false);
  PlayStartSkillEffect();
  const auto dungeon = QELCamera::ActiveScene<PetDungeonScenemanager>();
  if (dungeon && mData->IsSecondSkill()) {
    dungeon->PlayStartSeckillCinematics();
  } else if (dungeon) {
    dungeon->PlayStartSkillCinematics(mData->item->pet_id, !mFriend);
  }
}

void UIQelPet::PlayStartSkillEffect() {
  PlayUsedEffect(UsedApplySk::SkillStart);
  PlayUsedSound(UsedApplySk::SkillStart);
}

void UIQelPet::OnSkillDamage() {}

void UIQelPet::OnSkillOver() {
  // While recording events or replaying, the pet does not choose its next step here. The closing
  // effect is shown all the same.
  if (!InRecordEventMode() && !mData->InReplay() && CanSearchTgt()) GoOnAfterSkill();
  PlayUsedEffect(UsedApplySk::SkillOver);
}

// There are three ways on. A pet with a good target that was not attacking before returns to its
// last state. One that was attacking and still reaches its target drops it and rests. Any other
// seeks anew. This relies on StartSkill leaving mLastState untouched.
void UIQelPet::GoOnAfterSkill() {
  const bool hasTarget = mTarget && mTarget->CanBeAttack();
  if (hasTarget && !mNeedReseek && mLastState != STATE_Attack) {
    // In a record only an order lets a pet go on after its skill.
    if (mLastState == STATE_Move)
      PetReplayManager::Instance()->AddChangeTargetRecord(this, mTarget);
    return TellState(mLastState);
  }
  if (hasTarget && !mNeedReseek && Reaches(*mTarget)) {
    target(nullptr);
    run(RestAfterSkill());
    return;
  }
  mCurState = STATE_Seek;
  TellState(STATE_Seek);
  mNeedReseek = false;
}

// Counted in steps: a battle must not depend on its frames.
Routine UIQelPet::RestAfterSkill() {
  // A pet that has been sent walking must not be put into its idle pose.
  if (mCurState == STATE_Move) co_return;
  Show(AnimationType::Idle);
  // With a step of 0.02 seconds, the 2 second delay makes about 100 steps.
  const int steps = num::toInt(sSkillAttackDelay / Clock::stepTime());
  for (int i = 0; i < steps; ++i) co_await nextStep();
  if (mAnim) mAnim->ResetPetSkillAttackDelay();
  auto* const log = PetReplayManager::Instance();
  if (InRecordEventMode() || log->InReplaying()) co_return;
  // The live battle goes on through the same command that it records, so FinishSkillOver serves
  // both live play and replay.
  const auto over = std::dynamic_pointer_cast<RCmdSkillOver>(log->AddSkillOverRecord(this));
  if (over) FinishSkillOver(*over);
}

void UIQelPet::FinishSkillOver(const RCmdSkillOver& cmd) {
  if (mData->InReplay()) mData->IsStandby(false);
  // The pet may have been sent walking during the rest, and that order must not be overridden by a
  // new target.
  if (cmd.curState == STATE_Move || !CanSearchTgt()) return;
  RCmdSkillOver found = cmd;
  // The target has to come from the command, since GoOnAfterSkill cleared the pet's own before the
  // rest.
  target(found.Tgt());
  if (cmd.lastState == STATE_Attack) return TellState(STATE_Attack);
  mCurState = STATE_Seek;
  needReseek(true);
}

void UIQelPet::AddInterruptBuff(UIQelPet* pet, const std::string& sid) {
  if (!pet) return;
  const auto interrupt = std::make_shared<QuvData::InterruptBuffData>();
  interrupt->SetSkillId(sid);
  interrupt->sender = mData;
  interrupt->recever = pet;
  pet->AddBattleBuff(interrupt);
}

void UIQelPet::AddInterruptBuff(const std::string& sid) {
  // A target that is no UIQelPet, or no target at all, becomes null in the cast, and the other
  // overload ignores it.
  AddInterruptBuff(dynamic_cast<UIQelPet*>(mTarget.get()), sid);
}

void UIQelPet::SetSeckillDamage(UIQelPet* recv) {
  // The damage is the victim's total HP, not what it has left: a pet with 300 of 1000 is sent
  // 1000. The receiver must not be null.
  MessageRouter::instance()->SendSeckillMessage({.damage = recv->totalHP(),
                                                 .receiver = recv->uID,
                                                 .sender = uID,
                                                 .antiArmor = mAttackComponent->antiArmor()});
}

// Most roles look for a new target at once. A GodOfWar stands idle first, and UpdateDazeTime
// starts its search when the time has run out.
void UIQelPet::TellAttackerDaze() {
  if (mData->Role() != PetData::PetRoleSk::GodOfWar) {
    if (!mData->InReplay()) needReseek(true);
    return;
  }
  mCurState = STATE_Idle;
  Show(AnimationType::Idle);
  mElapseDazeTime = sPetDazeInterval;
}

void UIQelPet::UpdateDazeTime(float dt) {
  if (mElapseDazeTime <= 0 || !mData || mData->Role() != PetData::PetRoleSk::GodOfWar) return;
  if (IsBattleEnd()) return;
  // Counting down from 1.75 with a dt of 0.5, the fourth call reaches -0.25 and asks for the
  // search. Later calls return at the top, so it is asked for once per daze.
  mElapseDazeTime -= dt;
  if (mElapseDazeTime <= 0) needReseek(true);
}

void UIQelPet::StopAttack() {
  Army::StopAttack();
  // This cancels a running daze, since UpdateDazeTime ignores values of 0 or less. Otherwise the
  // pet would start seeking again after being stopped.
  mElapseDazeTime = -1;
}

// On patrol it keeps to its ground, whoever shoots from outside.
void UIQelPet::StateAttacked(AttackMsg* message) {
  if (mCurState == State_Patrol) {
    QELAvatar::StateAttacked(message);
  } else {
    Army::StateAttacked(message);
  }
  PetReplayManager::Instance()->AddHurtData(*message);
}

void UIQelPet::CheakDeath(AttackMsg* message) {
  // In a replay, hits don't decide death; StateReplayDestroy handles it instead.
  if (!PetReplayManager::Instance()->InReplaying()) Army::CheakDeath(message);
}

void UIQelPet::StateDestory(int senderID) {
  if (PetReplayManager::Instance()->InReplaying()) return;
  mData->state = STATE_Destroy;  // before the scene hears of the death and counts who is left
  Army::StateDestory(senderID);
  EndBattleLife();
  PetReplayManager::Instance()->AddDeadRecord(this);
  SetDummyDeadEffect();
}

void UIQelPet::StateReplayDestroy(QELMessage* message) {
  Army::StateReplayDestroy(message);
  EndBattleLife();
  SetDummyDeadEffect();
}

void UIQelPet::EndBattleLife() {
  // The record copies the state of the pet, so both callers run Army's part of the death first.
  mData->state = mCurState;
  mData->btMode = PetData::BattleMode::Destroy;
  mData->ClearAllBattleBuffs();
  mData->ClearMaster();
  ClearAllEffectRef();
  ClearRepressEffect();
  ClearSurvivalTimeBar();
}

void UIQelPet::AsyncHideAvatar() {
  if (node().activeInScene()) run(HideLater());
}

Routine UIQelPet::HideLater() {
  Show(AnimationType::Dead);
  // The pet is hidden 1.5 seconds after its death animation: with a clip of 2 seconds, after 3.5
  // in all. Without an animation control only the 1.5 remain.
  co_await seconds(mAnim ? mAnim->GetAnimLength("die") : 0);
  co_await seconds(1.5f);
  HideAvatar();
}

void UIQelPet::onDestroy() {
  Army::onDestroy();
  if (const auto scene = QELCamera::ActiveScene()) scene->DestroyObject(this);
  ClearRepressEffect();
  ClearAllEffectRef();
  // The record is shared and may outlive this pet, so a subscription left behind would call into a
  // destroyed object.
  if (mData) mData->BindableStatus().UnSubscribe({this, &UIQelPet::OnSkillStatusChanged});
  ClearSurvivalTimeBar();
}

std::shared_ptr<RuntimeBufData> UIQelPet::BufData() const {
  return mData ? mData->BufData() : nullptr;
}

void UIQelPet::AddBattleBuff(const std::shared_ptr<QuvData::BattleBuffData>& buff) {
  mData->AddBattleBuff(buff);
}

void UIQelPet::SetBossScale() {
  if (mAnim) mAnim->node().localScale({bossScale, bossScale, bossScale});
}

// HP and attack are refilled for living and dead pets alike. In boss mode the range, skill time,
// buffs and attack extras are also set anew. Only a destroyed pet goes through the last part,
// which brings it back to the field.
void UIQelPet::RecoveryHpAndAtk(int /*phase*/) {
  mTotalHP = mCurHP = mData->DungeonHitPoints();
  mAttackComponent->damage(mData->IsDummy() ? mData->RealDummyAtk() : mData->DungeonAttackValue());
  if (QELCamera::ActiveScene()->InPetBossMode()) {
    mAttackComponent->range(mData->BattleCnf()->bossAttackRange);
    mData->RecoverySkillTime();
    mData->ClearAllBattleBuffs();
    ClearAllEffectRef();
    SetAttackExtras();
  }
  // A pending HideLater would otherwise hide the pet after it was revived. A rest after a skill
  // ends here too.
  stopRoutines();
  if (mCurState != STATE_Destroy && mCurState != STATE_ReplayDestroy) return;
  node().active(true);
  mCurState = STATE_Gobal;
  mData->state = STATE_Idle;
  if (PetReplayManager::Instance()->InReplaying()) return;
  if (const auto screen = UIPetBattleManager::Instance()) screen->SetPetSkillCard(mData);
}

// Where the table gives no scale, a boss keeps what it has: none would live.
void UIQelPet::RescaleBossHpAndAtk(float atkScale, float hpScale) {
  const auto scaled = [](int value, float scale) {
    return scale > 0 ? num::toInt(float(value) * scale) : value;
  };
  // Current and total HP take the same scale, so the share left stays: 300 of 1000 at 1.5 becomes
  // 450 of 1500.
  mCurHP = scaled(mCurHP, hpScale);
  mTotalHP = scaled(mTotalHP, hpScale);
  mAttackComponent->damage(scaled(mAttackComponent->damage(), atkScale));
  // This comes last because the raid's stored values replace the scaled ones.
  RecalculateRaidBossProperties();
}

void UIQelPet::RecalculateRaidBossProperties() {
  if (!mData->IsBoss() || !PetManager::Instance()->IsRaid()) return;
  // Without a stored remainder above 0, both HP values stay as they are.
  if (mData->raidRemainHp > 0) {
    mCurHP = mData->raidRemainHp;
    mTotalHP = mData->raidTotal;
  }
  if (mData->raidAtk > 0) {
    mAttackComponent->damage(mData->raidAtk);
    // The maximum is set along with the damage, so that no earlier maximum stays in force.
    mAttackComponent->damageMax(mData->raidAtk);
  }
  if (mHealthBar) mHealthBar->UpdateHP(mCurHP, mTotalHP);
}

void UIQelPet::AdjustHpOffset() {
  Army::AdjustHpOffset();
  if (mHealthBar) mHealthBar->SetUiOffset(mUIYOffset);
}

void UIQelPet::InitDummyUis() {
  // Only a dummy whose battle skill is a MirrorOfDummyConf gets the bar, which is given the
  // skill's real duration.
  if (!mData->IsDummy() ||
      !std::dynamic_pointer_cast<Conf::MirrorOfDummyConf>(mData->BattleSkillCnf())) {
    return;
  }
  mAlvBar = node().getOrAdd<DummySurvivalTimeBar>();
  mAlvBar->Init(mUIYOffset + 0.5f, mData->RealSkillDuration());
}

void UIQelPet::ClearSurvivalTimeBar() {
  if (mAlvBar) mAlvBar->Clear();
  // Both the end of battle and onDestroy come here, and with the reference cleared the second call
  // does nothing.
  mAlvBar = nullptr;
}

// A dummy does not play a death: it goes to its idle animation and its materials show the end.
// ShowDeadEffect accordingly returns false for it.
void UIQelPet::SetDummyDeadEffect() {
  if (!mData->IsDummy()) return;
  if (mAnim) mAnim->ActionChange(AnimationType::Idle, true);
  if (auto* const look = node().firstBelow<PetMaterialHelper>(true)) look->SetDummyDeadEffect();
}

bool UIQelPet::ShowDeadEffect() const { return !mData || !mData->IsDummy(); }

}  // namespace QelPet
