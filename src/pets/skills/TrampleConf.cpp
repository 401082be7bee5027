/*
 * Hits everything that AttackTargets finds in range, then tries to dizzy each one. OnSkillDamage
 * gathers the targets with their rolls and passes them to Strike; OnSkillDamageTargets deals the
 * damage from the record and uses the recorded roll for the dizziness, so a replay decides alike.
 * TrampleSecConf changes only the first step.
 */
#include "pets/skills/TrampleConf.h"

#include "game/objects/QELObject.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/buffs/DizzyBuffData.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/PetSkillTargetData.h"

namespace Conf {

DESCRIBE(TrampleConf, PetSkillConf) { FIELDS(buff_id, range, boss_range, oppo_rate); }

void TrampleConf::OnSkillDamage(QelPet::PetData* pet) {
  AddInterruptBuff(pet->Target(), pet);
  Strike(pet, GetListBySkillTargets(pet, AttackTargets(pet, TrampleRange()), true));
  pet->SetSkillReduceCd();
}

// The pet's own target comes first and is hit harder.
void TrampleConf::OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) {
  if (!cmd) return;
  const Ref<QELObject> aim = pet->Target();
  // A copy, so that both passes walk the same list whatever the blows set off.
  const auto targets = cmd->tgts;
  // The first pass takes only the pet's own target at attackValue, the second all others at
  // aoe_skill_atk. Without an own target the first pass skips everyone and the second hits all.
  for (const bool main : {true, false}) {
    for (const auto& target : targets) {
      const Ref<QELObject> object = target->Tgt();
      if (!object || (aim && object == aim) != main) continue;
      Hurt(pet, *object, pet->GetRealSkillAtk(main ? attackValue : aoe_skill_atk));
      // Asked again after Hurt, in case the blow did away with the object.
      if (object) AddDizzyBuffToPet(object, pet, target->skRnd);
    }
  }
}

int TrampleConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { return attackValue; }

int TrampleConf::CustomUpSkillDamage(const QelPet::PetItem& pet) const {
  return pet.GetRealSkillAtk(attackValue);
}

float TrampleConf::CustomSkillDuration(const QelPet::PetItem& /*pet*/) const {
  return BuffLength();
}

float TrampleConf::CustomUpSkillDuration(const QelPet::PetItem& pet) const {
  return BuffLength() + pet.MagicBuffDuration();
}

float TrampleConf::TrampleRange() const { return InBossMode() ? boss_range : range; }

void TrampleConf::AddDizzyBuffToPet(QELObject* target, QelPet::PetData* pet, int roll) {
  const auto* const other = dynamic_cast<QelPet::UIQelPet*>(target);
  // A pet in the middle of its second skill cannot be dizzied. For anything that is not a pet the
  // cast gives null and the test is passed over.
  if (other && other->State() == STATE_Skill && other->Data()->IsSecondSkill()) return;
  if (Resists(*target, roll)) return;
  // The base length is interval times count, so 0.5 seconds and 6 times make 3 seconds before the
  // pet's own adjustment.
  const auto dizzy =
      NewBuff<QuvData::DizzyBuffData>(pet, target, buff_id, pet->GetRealBuffDuration(BuffLength()));
  dizzy->SetSkillConf(pet->BattleSkillCnf());
  target->AddBattleBuff(dizzy);
}

DESCRIBE(TrampleSecConf, TrampleConf) {}

void TrampleSecConf::OnSkillDamage(QelPet::PetData* pet) {
  const auto objects = AttackTargets(pet, TrampleRange());
  // Has to come before Strike, and works on the same list, so the range is searched only once.
  KillPets(pet, objects);
  Strike(pet, GetListBySkillTargets(pet, objects, true));
  pet->SetSkillReduceCd();
}

}  // namespace Conf
