/*
 * Charms the targets in reach of the pet's owner, each for a time of its own. OnSkillDamage
 * gathers them and drops those that resist, then Strike records the rest and leads to
 * OnSkillDamageTargets, which puts an interrupt and a charm buff on each.
 */
#include "pets/skills/CharmSingConf.h"

#include "game/objects/QELObject.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/buffs/CharmBuffData.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/PetSkillTargetData.h"
#include "pets/skills/RangeDataManager.h"

namespace Conf {

DESCRIBE(CharmSingConf, PetSkillConf) { FIELDS(buff_id, range, boss_range); }

void CharmSingConf::OnSkillDamage(QelPet::PetData* pet) {
  auto objects = AttackTargets(pet, CharmRange());
  RemovedOppos(objects, pet);
  Strike(pet, GetListBySkillTargets(pet, objects, false));
  pet->SetSkillReduceCd();
  // Interrupts the raid boss whether or not it was among the targets struck above.
  AddInterruptBuffToRaidBoss(pet);
}

void CharmSingConf::OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) {
  if (!cmd || cmd->tgts.empty()) return;
  pet->ClearOppoBuffs(buff_id, skill_atk);
  // A copy, so that changes to the record's list while buffs are added cannot upset the loop.
  const auto targets = cmd->tgts;
  for (const auto& target : targets) {
    const Ref<QELObject> object = target->Tgt();
    if (!object) continue;
    AddInterruptBuff(object, pet);
    // Stands after AddInterruptBuff, so a target that resists is still interrupted and only
    // escapes the charm.
    if (Resists(*object, 0)) continue;
    const auto factor = GetCritDurationConf(object->objectID);
    // The crit factor stretches the time for this kind of target: 4 seconds with a FltVal() of 1.5
    // become 6. Without a row, or with a val of 0 or less, the factor is 1.
    AddCharmSingleBuff(pet, object,
                       pet->GetRealSkillDuration(BuffLength()) *
                           (factor && factor->val > 0 ? factor->FltVal() : 1));
  }
}

float CharmSingConf::CustomSkillDuration(const QelPet::PetItem& /*pet*/) const {
  return BuffLength();
}

float CharmSingConf::CustomUpSkillDuration(const QelPet::PetItem& pet) const {
  return BuffLength() + pet.MagicSkillDuration();
}

float CharmSingConf::CharmRange() const { return InBossMode() ? boss_range : range; }

void CharmSingConf::AddCharmSingleBuff(QelPet::PetData* pet, QELObject* target, float duration) {
  const auto* const other = dynamic_cast<QelPet::UIQelPet*>(target);
  // A pet in the middle of its second skill gets no charm. For targets that are not pets the cast
  // gives null and this test lets them through.
  if (other && other->State() == STATE_Skill && other->Data()->IsSecondSkill()) return;
  const auto charm = NewBuff<QuvData::CharmBuffData>(pet, target, buff_id, duration);
  charm->SetSkillConf(pet->BattleSkillCnf());
  target->AddBattleBuff(charm);
}

}  // namespace Conf
