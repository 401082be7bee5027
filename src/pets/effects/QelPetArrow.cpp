/*
 * Flies a shot from its sender to its target in a time fixed at launch, then lets it take effect.
 * Enter notes both uids, the start and the flight time; each FixedUpdate adds a step, moves the
 * node and calls Shoot once the time is up. The base Shoot only ends the flight, and the derived
 * arrows add the damage after it. The sender is held weakly, so whatever needs it asks again
 * whether it is still there.
 */
#include "pets/effects/QelPetArrow.h"

#include "config/pets/PetEffectConf.h"
#include "config/pets/PetUsedCfxConf.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/animation/AnimControl.h"
#include "game/objects/MessageRouter.h"
#include "pet_modes/battle/RAtkSk.h"
#include "pets/buffs/BurnBuffData.h"
#include "pets/effects/EffectUtils.h"
#include "pets/effects/UIQelEffectRef.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/BlazeConf.h"

namespace QuvData {

DESCRIBE(QelPetArrow) { FIELDS(recever, hasTrace, damage, flySpeed); }

void QelPetArrow::SetArrow(Node* flying, const std::shared_ptr<Conf::PetEffectConf>& row) {
  goArrow = flying;
  eftCfg = row;
}

void QelPetArrow::Enter() {
  const auto pet = sender.lock();
  const Ref<QELObject> owner = pet ? pet->Owner() : nullptr;
  mSenderUid = pet ? pet->Uid() : 0;
  mReceverUid = recever ? recever->uID : 0;
  AutoSetAttackPoses();
  // Measured between the two nodes, not from the muzzle to the hit point. Without an owner or a
  // target it is 0, and the arrow lands in its first step.
  const float way =
      owner && recever ? Vec3::distance(owner->node().position(), recever->node().position()) : 0;
  // 30 units at speed 10 take 3 seconds. A speed of 0 or less counts as 10, which also avoids a
  // division by zero.
  mFlyTime = way / (flySpeed > 0 ? flySpeed : 10);
  mElapseTime = 0;
  mIsFinished = false;
  if (!goArrow) return;
  goArrow->position(mStartPos);
  const Vec3 ahead = mTgtPos - mStartPos;
  // Height is left out to keep the arrow level. Straight up or down there is no direction to look
  // in, so the rotation stays.
  if (ahead.x != 0 || ahead.z != 0) goArrow->rotation(Quat::look({ahead.x, 0, ahead.z}));
}

void QelPetArrow::Exit() {
  mIsFinished = true;
  if (goArrow) goArrow->destroy();
  goArrow = nullptr;
}

void QelPetArrow::Shoot() { Exit(); }

void QelPetArrow::FixedUpdate() {
  if (mIsFinished) return;
  mElapseTime += Clock::stepTime();
  // Moves before it lands, so that the last position is the target itself; Shoot destroys the
  // node.
  UpdatePosition();
  if (mFlyTime <= mElapseTime) Shoot();
}

void QelPetArrow::UpdatePosition() {
  // The start and the flight time stay fixed while the target moves, so a tracing arrow speeds up
  // or slows down but arrives on time.
  if (hasTrace && recever) mTgtPos = TargetPos();
  if (goArrow) goArrow->position(mStartPos + (mTgtPos - mStartPos) * FlownPart());
}

float QelPetArrow::FlownPart() const {
  // 1 second of 4 gives 0.25. A flight without length counts as complete.
  return mFlyTime > 0 ? num::clamp(mElapseTime / mFlyTime, 0.0f, 1.0f) : 1;
}

Ref<Node> QelPetArrow::PlayHittedEffect(const std::string& name) {
  return QelPet::EffectUtils::PlayEffect(recever, name);
}

Vec3 QelPetArrow::TargetPos() const {
  // With no target left, the last known point stays the goal.
  if (!recever) return mTgtPos;
  const auto* const pet = dynamic_cast<const QelPet::UIQelPet*>(recever.get());
  const auto places = pet ? pet->EffectCtrl() : nullptr;
  // A pet is hit at the place its effect row names, or at the body without a row. If that place is
  // missing, or the target is no pet, the node's own position serves.
  const Ref<Node> place =
      places ? places->GetEffectTransform(eftCfg ? eftCfg->hitType : Conf::HittedSk::Body)
             : nullptr;
  return place ? place->position() : recever->node().position();
}

int QelPetArrow::RealDamage() const {
  const auto pet = sender.lock();
  return pet && recever ? pet->RealDamage(damage, recever) : damage;
}

void QelPetArrow::OnAttackDamage(int dealt) { mOnDamageDlg(dealt); }

void QelPetArrow::AutoSetAttackPoses() {
  const auto pet = sender.lock();
  const Ref<QELObject> owner = pet ? pet->Owner() : nullptr;
  const auto* const unit = dynamic_cast<const QelPet::UIQelPet*>(owner.get());
  const Ref<Node> muzzle = unit && unit->anim() ? unit->anim()->AttackPoint : nullptr;
  if (owner) mStartPos = muzzle ? muzzle->position() : owner->node().position();
  // A tracing arrow gets its goal in UpdatePosition instead, on each step.
  if (!hasTrace) mTgtPos = TargetPos();
}

// What a shot of the ordinary kind does when it lands.
void QelPetArrow::Land() {
  // Worked out once, so that the message and the delegate get the same figure.
  const int dealt = RealDamage();
  MessageRouter::instance()->SendAttackMessage(
      {.damage = dealt, .receiver = mReceverUid, .sender = mSenderUid});
  OnAttackDamage(dealt);
  QelPet::EffectUtils::PlayUsedTgtEffect(sender.lock().get(), Conf::UsedApplySk::Hitted, recever,
                                         -1);
}

DESCRIBE(StraightArrow, QelPetArrow) {}

void StraightArrow::Shoot() {
  // Ends the flight first. Exit keeps the target and the uids, which Land still needs.
  QelPetArrow::Shoot();
  Land();
}

DESCRIBE(BlazeArrow, QelPetArrow) {}

void BlazeArrow::Shoot() {
  QelPetArrow::Shoot();
  const auto pet = sender.lock();
  if (!pet) return ZVTools::ZVGdb::L("Blaze no sender!");
  AddBurnBuff(recever);
  const auto skill = pet->BattleSkillCnf();
  // Sends the damage as it was given, without the level and job rates that RealDamage applies.
  MessageRouter::instance()->SendPetRealAttackMessage({.damage = damage,
                                                       .receiver = mReceverUid,
                                                       .sender = mSenderUid,
                                                       .kind = QelPet::RAtkSk::Skill,
                                                       .source = skill ? skill->skill_id : ""});
  QelPet::EffectUtils::PlayUsedEffect(pet.get(), Conf::UsedApplySk::SkillDamage);
  QelPet::EffectUtils::PlayUsedSound(pet.get(), Conf::UsedApplySk::FlySkill);
}

void BlazeArrow::AddBurnBuff(QELObject* target) {
  const auto pet = sender.lock();
  if (!target || !pet) return;
  const auto row = std::dynamic_pointer_cast<Conf::BlazeConf>(pet->BattleSkillCnf());
  if (!row) {
    const auto other = pet->BattleSkillCnf();
    return Log::error("Blaze no conf skCfg = {}", other ? other->skill_id : "");
  }
  const auto burn = std::make_shared<BurnBuffData>();
  const int more = pet->item->MagicBuffTimes();
  burn->sender = pet;
  burn->recever = target;
  burn->SetSkillConf(row, more);
  // The extra times lengthen the burn: 6 seconds, an interval of 1 and 2 more times make 8, which
  // GetRealBuffDuration then adjusts.
  burn->duration =
      pet->GetRealBuffDuration(pet->SkillBuffDuration() + row->skill_interval * float(more));
  burn->CheckBuffEffect(row->skill_id);
  target->AddBattleBuff(burn);
}

}  // namespace QuvData
