/*
 * Describes the charm skill's row, with its buff id and separate normal and boss ranges, and
 * defines its hooks for damage, duration and range.
 */
#include "pets/CharmSingConf.h"

namespace Conf {

DESCRIBE(CharmSingConf, PetSkillConf) { FIELDS(buff_id, range, boss_range); }

void CharmSingConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void CharmSingConf::OnSkillDamageTargets(QelPet::PetData* /*pet*/,
                                         QelPet::RCmdSkillDamage* /*cmd*/) {
  NOT_BUILT();
}

float CharmSingConf::CustomSkillDuration(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

float CharmSingConf::CustomUpSkillDuration(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

float CharmSingConf::CharmRange() const { NOT_BUILT(); }

// Takes one target per call, so charming several needs several calls.
void CharmSingConf::AddCharmSingleBuff(QelPet::PetData* /*pet*/, QELObject* /*target*/,
                                       float /*duration*/) {
  NOT_BUILT();
}

}  // namespace Conf
