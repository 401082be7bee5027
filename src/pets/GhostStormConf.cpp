/*
 * Describes the ghost storm row, with its buff id, hp rate and two ranges, and defines its damage
 * hooks. The second storm gets its own OnSkillDamage.
 */
#include "pets/GhostStormConf.h"

namespace Conf {

DESCRIBE(GhostStormConf, PetSkillConf) { FIELDS(buff_id, skill_hp_rate, range, boss_range); }

void GhostStormConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void GhostStormConf::OnSkillDamageTargets(QelPet::PetData* /*pet*/,
                                          QelPet::RCmdSkillDamage* /*cmd*/) {
  NOT_BUILT();
}

int GhostStormConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

int GhostStormConf::CustomUpSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

// Takes no pet, so it cannot vary by PetItem as the damage methods can.
float GhostStormConf::GhostRange() const { NOT_BUILT(); }

void GhostStormConf::AddGhostStreamToTarget(QelPet::PetData* /*pet*/, QELObject* /*target*/,
                                            float /*duration*/, int /*atkVal*/) {
  NOT_BUILT();
}

DESCRIBE(GhostStormSecConf, GhostStormConf) {}

void GhostStormSecConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

}  // namespace Conf
