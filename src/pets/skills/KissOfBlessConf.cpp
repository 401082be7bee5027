/*
 * Blesses one patient with a healing buff, chosen when the skill starts and treated when it
 * strikes. OnSkillStart hands the patient to the pet's unit, and OnSkillDamage asks the unit for
 * its CustomTgt, so the unit carries the choice between the two steps. Strike then records the
 * patient and OnSkillDamageTargets puts the buff on it.
 */
#include "pets/skills/KissOfBlessConf.h"

#include "battle/units/Hero.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "game/scenes/QELCamera.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/buffs/KissBuffData.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/PetSkillTargetData.h"
#include "pets/skills/RangeDataManager.h"

namespace Conf {

DESCRIBE(KissOfBlessConf, PetSkillConf) { FIELDS(buff_id, auto_skill_hp_percent); }

bool KissOfBlessConf::CanTriggerSkillEx(QelPet::PetData* pet) {
  // With 50 percent and 1000 total HP the skill may trigger at 499 HP but not at 500.
  return IsHurtBelow(pet, auto_skill_hp_percent);
}

void KissOfBlessConf::OnSkillStart(QelPet::PetData* pet) {
  const Ref<QelPet::UIQelPet> unit = pet->UiPet();
  if (!unit || pet->InReplay()) return;
  Ref<QELObject> patient;
  // In this role only the master is considered, and not while he cannot be attacked; other roles
  // ask the scene for the weakest friend.
  if (pet->Role() == QelPet::PetData::PetRoleSk::GodOfWar) {
    const Ref<Hero> master = pet->Master();
    if (master && master->CanBeAttack()) patient = master;
  } else if (const auto battle = QELCamera::ActiveScene<HighLimitSceneManger>()) {
    patient = battle->GetWeakestTarget(pet->friend_, OppoTgtRates().get());
  }
  // The pet itself is the patient when nobody else was found, which also covers scenes of another
  // type.
  unit->SetCustomTgtEffect(patient ? patient.get() : unit.get());
}

void KissOfBlessConf::OnSkillDamage(QelPet::PetData* pet) {
  const Ref<QelPet::UIQelPet> unit = pet->UiPet();
  if (unit) Strike(pet, GetListBySkillTarget(pet, unit->CustomTgt(), false));
}

void KissOfBlessConf::OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) {
  const Ref<QELObject> patient = cmd && !cmd->tgts.empty() ? cmd->tgts.front()->Tgt() : nullptr;
  if (!patient) return;
  const auto kiss = NewBuff<QuvData::KissBuffData>(pet, patient, buff_id, pet->RealSkillDuration());
  kiss->SetSkillConf(pet->BattleSkillCnf());
  patient->AddBattleBuff(kiss);
}

int KissOfBlessConf::CustomSkillDamage(const QelPet::PetItem& pet) const {
  return pet.SkillMultiAttackVal();
}

int KissOfBlessConf::CustomUpSkillDamage(const QelPet::PetItem& pet) const {
  return pet.GetRealSkillAtk(pet.SkillMultiAttackVal());
}

}  // namespace Conf
