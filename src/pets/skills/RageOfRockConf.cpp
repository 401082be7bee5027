/*
 * Throws a rock at a distant target in three steps. OnSkillStart picks one of the farthest
 * candidates and stores it on the pet's unit, OnSkillDamage reads it back from there and hands it
 * to Strike, and OnSkillDamageTargets sends the rock off at the recorded target. The unit's target
 * is thus the state that ties the first two steps together, and it has to be set before the second
 * runs. RageOfRockSkill reads the same target to turn the pet towards it.
 */
#include "pets/skills/RageOfRockConf.h"

#include "base/walls_and_items/Wall.h"
#include "battle/defences/TrapBase.h"
#include "config/pets/PetBuffConfManager.h"
#include "config/pets/PetEffectConf.h"
#include "config/pets/PetUsedCfxConf.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/animation/AnimControl.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/QELRandom.h"
#include "game/objects/RandomManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "l10n/LangMappingKeys.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/effects/EffectUtils.h"
#include "pets/effects/ParabolaArrow.h"
#include "pets/effects/PetArrowManager.h"
#include "pets/effects/PetAttackAssets.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/PetSkillTargetData.h"

namespace Conf {

DESCRIBE(RageOfRockConf, PetSkillConf) { FIELDS(forbidRange, PetVsPetForbidRange, tgtNum); }

// Traps and walls are left out even when they could be attacked; the rest have to pass
// CanBeAttack.
static bool canBeStoned(const QELObject& object) {
  return !dynamic_cast<const TrapBase*>(&object) && !dynamic_cast<const Wall*>(&object) &&
         object.CanBeAttack();
}

// A template, because the scene's lists may hold references to different classes, which become
// plain object references here.
template <class T>
static void append(RageOfRockConf::Objects& objects, const std::vector<Ref<T>>& more) {
  objects.insert(objects.end(), more.begin(), more.end());
}

bool RageOfRockConf::CanUseSkillEx(QelPet::PetData* pet) { return HasAttackTarget(pet); }

void RageOfRockConf::OnSkillStart(QelPet::PetData* pet) {
  const Ref<QelPet::UIQelPet> unit = pet->UiPet();
  // A replay leaves before the draw, so no new target is picked and the pet's chance is not used
  // up.
  if (!unit || pet->InReplay()) return;
  // When nobody is far enough away the unit keeps the target it had.
  if (const Ref<QELObject> target = GetFarthestTgt(pet, tgtNum)) unit->target(target);
}

void RageOfRockConf::OnSkillDamage(QelPet::PetData* pet) {
  const Ref<QELObject> target = pet->UiPet() ? pet->UiPet()->target() : nullptr;
  // False asks for no roll: nothing in this skill tests for resistance.
  if (target) Strike(pet, GetListBySkillTarget(pet, target, false));
}

void RageOfRockConf::OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) {
  // The record holds the one target of this throw, so only the front is read. An empty record also
  // leaves the cooldown alone.
  if (!cmd || cmd->tgts.empty()) return;
  Shoot(pet, cmd->tgts.front()->Tgt());
  pet->SetSkillReduceCd();
  // The interrupt goes to the pet's current target, which need not be the one the rock flies at.
  AddInterruptBuff(pet->Target(), pet);
}

int RageOfRockConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { return attackValue; }

// Puts the table value through the pet's GetRealSkillAtk, where CustomSkillDamage shows it bare.
int RageOfRockConf::CustomUpSkillDamage(const QelPet::PetItem& pet) const {
  return pet.GetRealSkillAtk(attackValue);
}

// The range is squared, so a range of 3 gives 9. Boss mode swaps in its own range before that.
float RageOfRockConf::ForbidRangeSqr() const {
  const float range = InBossMode() ? PetVsPetForbidRange : forbidRange;
  return range * range;
}

// Without a unit there is no place to measure from, so the answer is no and the player gets the
// hint as well. One fitting candidate is enough to stop the search.
bool RageOfRockConf::HasAttackTarget(QelPet::PetData* pet) {
  const Ref<QelPet::UIQelPet> unit = pet->UiPet();
  const float forbidden = ForbidRangeSqr();
  const bool found =
      unit && std::ranges::any_of(FindPossibleTargets(pet), [&](const auto& one) {
        return canBeStoned(*one) &&
               forbidden < QELUtility::Distance(unit->node().position(), one->node().position());
      });
  if (!found) AnswerTap(*pet, LangMappingKeys::GetString("notication_notgts_range_hint"));
  return found;
}

RageOfRockConf::Objects RageOfRockConf::FindPossibleTargets(QelPet::PetData* pet) {
  const auto scene = QELCamera::ActiveScene();
  Objects targets;
  // Only a friend's pet may aim at buildings; any other pet gets nothing but the army list.
  if (pet->friend_) append(targets, scene->GetBattleBuildingList());
  append(targets, pet->friend_ ? scene->GetEnemyArmyList() : scene->GetArmyList());
  return targets;
}

// One of the farthest, by the pet's own chance.
Ref<QELObject> RageOfRockConf::GetFarthestTgt(QelPet::PetData* pet, int num) {
  Objects farthest;
  SetFarthestObject(FindPossibleTargets(pet), farthest, pet, num);
  // The effect plays on each candidate that was kept, not just on the one drawn below.
  for (const Ref<QELObject>& one : farthest) QelPet::EffectUtils::PlayTgtDirCfx(one);
  // Has to come before the draw, which needs at least one entry to choose from.
  if (farthest.empty()) return nullptr;
  // The generator belongs to this pet's uid, so draws made for other uids do not mix with it.
  QELRandom& chance = RandomManager::instance()->Get(pet->Uid());
  return farthest[chance.Rand(static_cast<int>(farthest.size()))];
}

// Keeps a short sorted list instead of sorting all candidates. With num 2 and distances 50, 80 and
// 60 that pass the limit, kept grows to 80, 50, then to 80, 60, 50, and drops the 50. The caller
// must pass an empty list and a pet that has a unit, as neither is checked here.
void RageOfRockConf::SetFarthestObject(const Objects& candidates, Objects& kept,
                                       QelPet::PetData* pet, int num) {
  const Vec3 origin = pet->UiPet()->node().position();
  const float forbidden = ForbidRangeSqr();
  for (const Ref<QELObject>& one : candidates) {
    if (!canBeStoned(*one)) continue;
    // Written into the object itself, since the comparison below reads the distances of those
    // already kept from there. It overwrites whatever an earlier search left.
    one->TargetDist = QELUtility::Distance(origin, one->node().position());
    if (one->TargetDist < forbidden) continue;
    // Strictly farther, so of two at the same distance the earlier candidate stays in front.
    const auto place = std::ranges::find_if(
        kept, [&](const auto& other) { return one->TargetDist > other->TargetDist; });
    kept.insert(place, one);
    // The last entry is the nearest one, so it is the one to go. A num of zero or less still keeps
    // one target.
    if (static_cast<int>(kept.size()) > std::max(num, 1)) kept.pop_back();
  }
}

// Does nothing if the target is gone or the pet has no unit; the caller goes on with cooldown and
// interrupt all the same.
void RageOfRockConf::Shoot(QelPet::PetData* pet, QELObject* target) {
  if (!target || !pet->UiPet()) return;
  const auto rock = AddFallRockArrow(pet, target);
  const auto row = PetBuffConfManager::Instance()->GetEffectConf(
      pet->UiPet()->GetUsedCfxName(UsedApplySk::SkillShoot));
  rock->SetArrow(QelPet::EffectUtils::NewUsedCfxInst(pet, UsedApplySk::SkillShoot, true), row);
  QelPet::PetArrowManager::Instance()->AddArrow(rock);
}

std::shared_ptr<QuvData::FallRockArrow> RageOfRockConf::AddFallRockArrow(QelPet::PetData* pet,
                                                                         QELObject* target) {
  using QelPet::PetAttackAssets;
  const auto rock = std::make_shared<QuvData::FallRockArrow>();
  // The damage is worked out at the throw and travels with the rock.
  rock->damage = pet->GetRealSkillAtk(attackValue);
  // A weak reference, so a rock in flight does not keep its pet alive.
  rock->sender = pet->weak_from_this();
  rock->recever = target;
  // The defaults go in first, so that the rock has a path even without assets or without a row for
  // this skill. A row then replaces both speeds and also sets flySpeed.
  rock->SetParabolaArgs(PetAttackAssets::dftSpeedX, PetAttackAssets::dftSpeedY);
  const Ref<PetAttackAssets> assets = PetAttackAssets::Instance();
  if (const auto row = assets ? assets->GetSkillConf(skill_id) : nullptr) {
    rock->flySpeed = row->speedX;
    rock->SetParabolaArgs(row->speedX, row->speedY);
  }
  return rock;
}

}  // namespace Conf

namespace QelPet {

DESCRIBE(RageOfRockSkill, APetSkillCmd) {}

void RageOfRockSkill::OnSkillStart() {
  // The base goes first, so that the turn uses the target the unit has after it.
  APetSkillCmd::OnSkillStart();
  LookAtTarget();
}

// The pet is held weakly and may be gone, so each link is tested before use. The direction is the
// plain difference of the positions and is not brought to length one.
void RageOfRockSkill::LookAtTarget() {
  const auto pet = mData.lock();
  const Ref<UIQelPet> unit = pet ? pet->UiPet() : nullptr;
  const Ref<QELObject> target = unit ? unit->target() : nullptr;
  if (!target || !unit->anim()) return;
  const Vec3 way = target->node().position() - unit->node().position();
  unit->anim()->DirectChange(way.x, way.y, way.z);
}

}  // namespace QelPet
