/*
 * Fires one burning arrow at the pet's target, or hurts it at once if the pet's skill is instant.
 * OnSkillDamage hands the target to Strike, which records it and calls OnSkillDamageTargets; the
 * shot therefore takes its target from the record and not from the pet.
 */
#include "pets/skills/BlazeConf.h"

#include "config/pets/PetBuffConfManager.h"
#include "config/pets/PetEffectConf.h"
#include "config/pets/PetUsedCfxConf.h"
#include "engine/object/Node.h"
#include "game/objects/QELObject.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/effects/EffectUtils.h"
#include "pets/effects/PetArrowManager.h"
#include "pets/effects/QelPetArrow.h"
#include "pets/fighting/PetData.h"
#include "pets/skills/PetSkillTargetData.h"

namespace Conf {

DESCRIBE(BlazeConf, PetSkillConf) { FIELDS(beatk_buff_id); }

void BlazeConf::OnSkillDamage(QelPet::PetData* pet) {
  const Ref<QELObject> target = pet->Target();
  AddInterruptBuff(target, pet);
  // Without a target the list is empty, and OnSkillDamageTargets then returns before anything is
  // shot.
  Strike(pet, GetListBySkillTarget(pet, target, false));
  pet->SetSkillReduceCd();
}

// The pet behind a hero has no unit that could shoot.
void BlazeConf::OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) {
  const Ref<QELObject> target = cmd && !cmd->tgts.empty() ? cmd->tgts.front()->Tgt() : nullptr;
  if (!target) return;
  const int damage = pet->GetRealSkillAtk(attackValue);
  // The instant way applies RealDamage here, while the arrow below carries the damage as it was
  // before that step.
  if (pet->InstantSkill()) return Hurt(pet, *target, pet->RealDamage(damage, target));
  const auto row = PetBuffConfManager::Instance()->GetEffectConf(
      QelPet::EffectUtils::GetUsedCfxName(pet, UsedApplySk::SkillShoot));
  const auto blaze = std::make_shared<QuvData::BlazeArrow>();
  blaze->damage = damage;
  // A weak hold: an arrow in flight does not keep its sender alive.
  blaze->sender = pet->weak_from_this();
  blaze->recever = target;
  // A missing row or a speed of 0 or less gives 10; a row with 15 gives 15.
  blaze->flySpeed = row && row->flySpeed > 0 ? row->flySpeed : 10;
  blaze->SetArrow(QelPet::EffectUtils::NewUsedCfxInst(pet, UsedApplySk::SkillShoot, true), row);
  QelPet::PetArrowManager::Instance()->AddArrow(blaze);
}

int BlazeConf::CustomSkillDamage(const QelPet::PetItem& pet) const { return pet.SkillAttackVal(); }

int BlazeConf::CustomUpSkillDamage(const QelPet::PetItem& pet) const {
  return pet.GetRealSkillAtk(pet.SkillAttackVal());
}

}  // namespace Conf
