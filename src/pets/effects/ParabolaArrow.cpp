/*
 * Moves two kinds of arrow along an arc and settles what their Shoot sets off. Enter fixes the
 * flying time from the distance and bulletSpeedX, so SetParabolaArgs has to come before it for
 * that speed to count. UpdatePosition then puts the node at the point that belongs to the part
 * flown so far. Both kinds share the formulas for arc and time, but find their ends in different
 * ways.
 */
#include "pets/effects/ParabolaArrow.h"

#include "config/pets/PetEffectConf.h"
#include "config/pets/PetUsedCfxConf.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "pet_modes/battle/RAtkSk.h"
#include "pets/effects/EffectUtils.h"
#include "pets/effects/UIQelEffectRef.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/PetSkillConf.h"

namespace QuvData {

static Vec3 onArc(Vec3 from, Vec3 to, float part, float height) {
  // Adds height * part * (1 - part) to the straight line: nothing at both ends, most halfway. With
  // height 10 and part 0.5 that is 5 - 2.5 = 2.5, so the peak is a quarter of height.
  return from + (to - from) * part + Vec3(0, part * height - part * part * height, 0);
}

static float timeFor(Vec3 from, Vec3 to, float speed) {
  // Measures the straight line, not the longer arc: distance 20 at speed 5 takes 4. A speed of 0
  // or less counts as 10, which also avoids dividing by zero.
  return Vec3::distance(from, to) / (speed > 0 ? speed : 10);
}

DESCRIBE(ParabolaArrow, QelPetArrow) {}

void ParabolaArrow::Enter() {
  QelPetArrow::Enter();
  CalculateParabolaTime();
}

void ParabolaArrow::Shoot() {
  QelPetArrow::Shoot();
  Land();
}

void ParabolaArrow::UpdatePosition() {
  if (goArrow) goArrow->position(CalculateBulletPos());
}

void ParabolaArrow::SetParabolaArgs(float speedX, float speedY) {
  bulletSpeedX = speedX;
  bulletSpeedY = speedY;
}

void ParabolaArrow::CalculateParabolaTime() {
  // Comes before timeFor, which reads both ends.
  AutoSetAttackPoses();
  mElapseTime = 0;
  mFlyTime = timeFor(mStartPos, mTgtPos, bulletSpeedX);
}

Vec3 ParabolaArrow::CalculateBulletPos() const {
  return onArc(mStartPos, mTgtPos, FlownPart(), bulletSpeedY);
}

DESCRIBE(FallRockArrow, QelPetArrow) {}

void FallRockArrow::Enter() {
  QelPetArrow::Enter();
  CalculateParabolaTime();
}

void FallRockArrow::Shoot() {
  QelPetArrow::Shoot();
  const auto pet = sender.lock();
  // The sender is held weakly and may be gone by now. Then there is no damage message, effect,
  // sound or shake.
  if (!pet) return ZVTools::ZVGdb::L("FallRock no sender!");
  const auto skill = pet->BattleSkillCnf();
  MessageRouter::instance()->SendPetRealAttackMessage({.damage = damage,
                                                       .receiver = mReceverUid,
                                                       .sender = mSenderUid,
                                                       .kind = QelPet::RAtkSk::Skill,
                                                       .source = skill ? skill->skill_id : ""});
  QelPet::EffectUtils::PlayUsedTgtEffect(pet.get(), Conf::UsedApplySk::SkillDamage, recever, -1);
  QelPet::EffectUtils::PlayUsedSound(pet.get(), Conf::UsedApplySk::FlySkill);
  QELCamera::instance()->Shake(-1);
}

void FallRockArrow::UpdatePosition() {
  if (goArrow) goArrow->position(CalculateBulletPos());
}

void FallRockArrow::SetParabolaArgs(float speedX, float speedY) {
  bulletSpeedX = speedX;
  bulletSpeedY = speedY;
}

void FallRockArrow::CalculateParabolaTime() {
  const auto pet = sender.lock();
  const Ref<QelPet::UIQelPet> unit = pet ? pet->UiPet() : nullptr;
  const auto places = unit ? unit->EffectCtrl() : nullptr;
  const Ref<Node> head = places ? places->GetEffectTransform(Conf::HittedSk::Head) : nullptr;
  // The head is preferred, the pet's own node is the fallback. An end whose unit is gone keeps the
  // position it had before.
  if (unit) mStartPos = head ? head->position() : unit->node().position();
  if (recever) mTgtPos = recever->node().position();
  mElapseTime = 0;
  mFlyTime = timeFor(mStartPos, mTgtPos, bulletSpeedX);
}

Vec3 FallRockArrow::CalculateBulletPos() const {
  return onArc(mStartPos, mTgtPos, FlownPart(), bulletSpeedY);
}

}  // namespace QuvData
