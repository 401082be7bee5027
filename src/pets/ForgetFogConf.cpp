/*
 * Describes the fog skill's row, which names three separate buff ids and two ranges, and defines
 * its damage and duration hooks.
 */
#include "pets/ForgetFogConf.h"

namespace Conf {

DESCRIBE(ForgetFogConf, PetSkillConf) {
  FIELDS(buff_id, beatk_buff_id, stealth_buff_id, range, boss_range);
}

void ForgetFogConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void ForgetFogConf::OnSkillDamageTargets(QelPet::PetData* /*pet*/,
                                         QelPet::RCmdSkillDamage* /*cmd*/) {
  NOT_BUILT();
}

float ForgetFogConf::CustomSkillDuration(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

float ForgetFogConf::CustomUpSkillDuration(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

// Takes no pet, so unlike the durations it has no PetItem to go by.
float ForgetFogConf::ForgetRange() const { NOT_BUILT(); }

}  // namespace Conf
