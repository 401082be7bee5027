/*
 * Drains what can be attacked around the pet's target, or around its owner if there is no target.
 * Strike records the objects found, and OnSkillDamageTargets then splits them: buildings are hurt
 * at once by a message, armies get a buff that carries the attack value. The second skill takes
 * the same way but kills the pets in range first.
 */
#include "pets/skills/GhostStormConf.h"

#include "battle/units/Army.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/MessageRouter.h"
#include "pet_modes/battle/RAtkSk.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/buffs/GhostStormBuffData.h"
#include "pets/fighting/PetData.h"
#include "pets/skills/PetSkillTargetData.h"

namespace Conf {

DESCRIBE(GhostStormConf, PetSkillConf) { FIELDS(buff_id, skill_hp_rate, range, boss_range); }

void GhostStormConf::OnSkillDamage(QelPet::PetData* pet) {
  AddInterruptBuff(pet->Target(), pet);
  Strike(pet, GetListBySkillTargets(pet, AttackTargetsByTarget(pet, GhostRange()), false));
  pet->SetSkillReduceCd();
}

void GhostStormConf::OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) {
  if (!cmd) return;
  const Ref<QELObject> aim = pet->Target();
  const auto targets = cmd->tgts;
  for (const auto& target : targets) {
    const Ref<QELObject> object = target->Tgt();
    if (!object) continue;
    // The pet's target takes skill_atk and the others aoe_skill_atk. If the pet has no target by
    // now, everyone takes aoe_skill_atk.
    const int attack = aim && object == aim ? skill_atk : aoe_skill_atk;
    AddInterruptBuff(object, pet);
    if (dynamic_cast<QELBuilding*>(object.get())) {
      // The buff is for armies only, so a building takes the sum of all hits in one message: an
      // attack of 20 with skill_times 5 makes 100.
      MessageRouter::instance()->SendAttackMessage({.damage = attack * skill_times,
                                                    .receiver = object->uID,
                                                    .sender = pet->Uid(),
                                                    .kind = QelPet::RAtkSk::Skill,
                                                    .source = skill_id});
    } else {
      AddGhostStreamToTarget(pet, object, BuffLength(), attack);
    }
  }
}

int GhostStormConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const {
  return skill_atk * skill_times;
}

int GhostStormConf::CustomUpSkillDamage(const QelPet::PetItem& pet) const {
  return pet.GetRealSkillAtk(skill_atk * skill_times);
}

float GhostStormConf::GhostRange() const { return InBossMode() ? boss_range : range; }

void GhostStormConf::AddGhostStreamToTarget(QelPet::PetData* pet, QELObject* target, float duration,
                                            int atkVal) {
  auto* const unit = dynamic_cast<Army*>(target);
  // Anything that is neither a building nor an army gets no ghosts.
  if (!unit) return;
  const auto ghosts = NewBuff<QuvData::GhostStormBuffData>(pet, unit, buff_id, duration);
  // Replaces the skill_atk that Prepare puts into a buff, so that targets beside the aim keep
  // their aoe_skill_atk.
  ghosts->atkVal = atkVal;
  ghosts->SetSkillConf(pet->BattleSkillCnf());
  unit->AddBattleBuff(ghosts);
}

DESCRIBE(GhostStormSecConf, GhostStormConf) {}

void GhostStormSecConf::OnSkillDamage(QelPet::PetData* pet) {
  const auto objects = AttackTargetsByTarget(pet, GhostRange());
  // The list was taken before the kills, so the pets killed here are still among the targets
  // recorded and struck below.
  KillPets(pet, objects);
  AddInterruptBuff(pet->Target(), pet);
  Strike(pet, GetListBySkillTargets(pet, objects, false));
  pet->SetSkillReduceCd();
}

}  // namespace Conf
