/*
 * Describes the blessing skill's row, with a buff id and an hp percentage, and defines its
 * trigger, start and damage hooks.
 */
#include "pets/KissOfBlessConf.h"

namespace Conf {

DESCRIBE(KissOfBlessConf, PetSkillConf) { FIELDS(buff_id, auto_skill_hp_percent); }

// Separate from the damage hooks, and returns a yes or no for the given pet.
bool KissOfBlessConf::CanTriggerSkillEx(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void KissOfBlessConf::OnSkillStart(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void KissOfBlessConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void KissOfBlessConf::OnSkillDamageTargets(QelPet::PetData* /*pet*/,
                                           QelPet::RCmdSkillDamage* /*cmd*/) {
  NOT_BUILT();
}

int KissOfBlessConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

int KissOfBlessConf::CustomUpSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

}  // namespace Conf
