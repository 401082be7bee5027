/*
 * Interrupts the pet's target, then has the pet carry a fog buff made for its owner. The owner
 * goes through Strike as the only entry of the record, and OnSkillDamageTargets reads it back from
 * there as the receiver.
 */
#include "pets/skills/ForgetFogConf.h"

#include "game/objects/QELObject.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/buffs/ForgetFogBuffData.h"
#include "pets/fighting/PetData.h"
#include "pets/skills/PetSkillTargetData.h"

namespace Conf {

DESCRIBE(ForgetFogConf, PetSkillConf) {
  FIELDS(buff_id, beatk_buff_id, stealth_buff_id, range, boss_range);
}

void ForgetFogConf::OnSkillDamage(QelPet::PetData* pet) {
  AddInterruptBuff(pet->Target(), pet);
  // The recorded target is the owner and not the foe; without an owner the list is empty and no
  // fog is made.
  Strike(pet, GetListBySkillTarget(pet, pet->Owner(), false));
  pet->SetSkillReduceCd();
}

void ForgetFogConf::OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) {
  if (!cmd || cmd->tgts.empty()) return;
  const auto fog = NewBuff<QuvData::ForgetFogBuffData>(pet, cmd->tgts.front()->Tgt(), buff_id,
                                                       pet->GetRealSkillDuration(BuffLength()));
  fog->SetSkillConf(pet->BattleSkillCnf());
  // The pet carries the buff, although its receiver is the recorded target.
  pet->AddBattleBuff(fog);
}

float ForgetFogConf::CustomSkillDuration(const QelPet::PetItem& /*pet*/) const {
  return BuffLength();
}

float ForgetFogConf::CustomUpSkillDuration(const QelPet::PetItem& pet) const {
  return BuffLength() + pet.MagicSkillDuration();
}

float ForgetFogConf::ForgetRange() const { return InBossMode() ? boss_range : range; }

}  // namespace Conf
