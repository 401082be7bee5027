/*
 * Two skills that strike the single target of the pet. CleavedSkyConf deals its damage at once and
 * needs no roll; WorryConf also records a roll, which decides in the second step whether the worry
 * buff takes hold. Both pass their target through Strike and deal damage only in
 * OnSkillDamageTargets.
 */
#include "pets/skills/WorryConf.h"

#include "battle/units/Army.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/SceneManager.h"
#include "pet_modes/battle/RAtkSk.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/buffs/BurnBuffData.h"
#include "pets/fighting/PetData.h"
#include "pets/skills/PetSkillTargetData.h"

namespace Conf {

DESCRIBE(CleavedSkyConf, PetSkillConf) {}

void CleavedSkyConf::OnSkillDamage(QelPet::PetData* pet) {
  const Ref<QELObject> target = pet->Target();
  if (target) Strike(pet, GetListBySkillTarget(pet, target, false));
}

void CleavedSkyConf::OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) {
  if (!cmd || cmd->tgts.empty()) return;
  const Ref<QELObject> object = cmd->tgts.front()->Tgt();
  // The target may have become unattackable since it was recorded. Then neither damage nor reduced
  // cooldown follows, but the interrupt below is still given.
  if (object && SceneManager::IsTargetCanBeAttack(object)) {
    Hurt(pet, *object, pet->GetRealSkillAtk(attackValue));
    pet->SetSkillReduceCd();
  }
  AddInterruptBuff(pet->Target(), pet);
}

int CleavedSkyConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { return attackValue; }

int CleavedSkyConf::CustomUpSkillDamage(const QelPet::PetItem& pet) const {
  return pet.GetRealSkillAtk(attackValue);
}

DESCRIBE(WorryConf, PetSkillConf) { FIELDS(beatk_buff_id, oppo_rate); }

void WorryConf::OnSkillDamage(QelPet::PetData* pet) {
  const Ref<QELObject> target = pet->Target();
  AddInterruptBuff(target, pet);
  // True asks for a roll, which the second step needs for Resists.
  Strike(pet, GetListBySkillTarget(pet, target, true));
  pet->SetSkillReduceCd();
}

void WorryConf::OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) {
  if (!cmd || cmd->tgts.empty()) return;
  const int roll = cmd->tgts.front()->skRnd;
  // A target that is gone is not hurt, but the code goes on to the buff, which looks at the pet's
  // current target.
  if (const Ref<QELObject> object = cmd->tgts.front()->Tgt()) {
    Hurt(pet, *object, pet->GetRealSkillAtk(attackValue));
  }
  // Only an Army can be worried; other targets take the damage alone. With no target the cast
  // gives null as well.
  auto* const unit = dynamic_cast<Army*>(pet->Target().get());
  if (!unit || Resists(*unit, roll)) return;
  // An interval of 2 seconds and 3 times give 6 seconds, which GetRealBuffDuration then adjusts
  // for the pet.
  const auto worry = NewBuff<QuvData::WorryBuffData>(pet, unit, beatk_buff_id,
                                                     pet->GetRealBuffDuration(BuffLength()));
  worry->SetSkillConf(pet->BattleSkillCnf());
  unit->AddBattleBuff(worry);
}

int WorryConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { return attackValue; }

int WorryConf::CustomUpSkillDamage(const QelPet::PetItem& pet) const {
  return pet.GetRealSkillAtk(attackValue);
}

}  // namespace Conf
