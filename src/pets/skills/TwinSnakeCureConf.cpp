/*
 * Two healing skills that work through a buff carried by the pet itself. CanTriggerSkillEx lets
 * them start by themselves on a health threshold, OnSkillDamage records a single target without a
 * roll, and OnSkillDamageTargets builds the buff for that target and adds it to the pet. They
 * differ in whom they record, how long the buff lasts and whom they interrupt.
 */
#include "pets/skills/TwinSnakeCureConf.h"

#include "game/objects/QELObject.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/buffs/CureBuffData.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/PetSkillTargetData.h"

namespace Conf {

DESCRIBE(TwinSnakeCureConf, PetSkillConf) {
  FIELDS(buff_id, beatk_buff_id, range, boss_range, auto_skill_hp_percent);
}

bool TwinSnakeCureConf::CanTriggerSkillEx(QelPet::PetData* pet) {
  return IsHurtBelow(pet, auto_skill_hp_percent);
}

void TwinSnakeCureConf::OnSkillDamage(QelPet::PetData* pet) {
  AddInterruptBuff(pet->Target(), pet);
  // The recorded target is the pet's owner, while the interrupt above goes to the pet's current
  // target.
  Strike(pet, GetListBySkillTarget(pet, pet->Owner(), false));
  pet->SetSkillReduceCd();
}

void TwinSnakeCureConf::OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) {
  if (!cmd || cmd->tgts.empty()) return;
  const auto cure =
      NewBuff<QuvData::CureBuffData>(pet, cmd->tgts.front()->Tgt(), buff_id, BuffLength());
  cure->SetSkillConf(pet->BattleSkillCnf());
  // The buff is made with the recorded target but hung on the pet, so it is the pet that carries
  // it.
  pet->AddBattleBuff(cure);
}

// The sum over all times: 20 for each of 5 times shows as 100.
int TwinSnakeCureConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const {
  return skill_atk * skill_times;
}

int TwinSnakeCureConf::CustomUpSkillDamage(const QelPet::PetItem& pet) const {
  // Multiplied first, so the pet's adjustment applies to the sum and not to each single time.
  return pet.GetRealSkillAtk(skill_atk * skill_times);
}

float TwinSnakeCureConf::CureRange() const { return InBossMode() ? boss_range : range; }

DESCRIBE(CureOfRainConf, PetSkillConf) {
  FIELDS(forbidRange, buff_id, beatk_buff_id, range, boss_range, auto_skill_hp_percent);
}

bool CureOfRainConf::CanTriggerSkillEx(QelPet::PetData* pet) {
  return IsHurtBelow(pet, auto_skill_hp_percent);
}

void CureOfRainConf::OnSkillDamage(QelPet::PetData* pet) {
  // The unit is itself the target here, so without one there is nothing to record and no interrupt
  // either.
  if (!pet->UiPet()) return;
  Strike(pet, GetListBySkillTarget(pet, pet->UiPet(), false));
  AddInterruptBuffToRaidBoss(pet);
}

void CureOfRainConf::OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) {
  if (!cmd || cmd->tgts.empty()) return;
  // Lasts as long as the pet's SkillDuration says, not interval times count as in
  // TwinSnakeCureConf.
  const auto rain = NewBuff<QuvData::CureOfRainBuffData>(pet, cmd->tgts.front()->Tgt(), buff_id,
                                                         pet->SkillDuration());
  // The cast gives null if the pet's battle skill is of another class.
  rain->SetSkillConf(std::dynamic_pointer_cast<CureOfRainConf>(pet->BattleSkillCnf()));
  pet->AddBattleBuff(rain);
}

int CureOfRainConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const {
  return skill_atk * skill_times;
}

int CureOfRainConf::CustomUpSkillDamage(const QelPet::PetItem& pet) const {
  return pet.GetRealSkillAtk(skill_atk * skill_times);
}

float CureOfRainConf::CureRange() const { return InBossMode() ? boss_range : range; }

}  // namespace Conf
