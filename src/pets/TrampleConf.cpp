/*
 * Describes two skill configurations and defines the TrampleConf hooks for damage, duration and
 * range. The hooks take the pet as an argument, either a PetData pointer or a const PetItem
 * reference. Method bodies consist of NOT_BUILT().
 */
#include "pets/TrampleConf.h"

namespace Conf {

DESCRIBE(TrampleConf, PetSkillConf) { FIELDS(buff_id, range, boss_range, oppo_rate); }

void TrampleConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

// Apart from the pet, this hook receives the RCmdSkillDamage command, by non-const pointer, so the
// command can be altered through it.
void TrampleConf::OnSkillDamageTargets(QelPet::PetData* /*pet*/, QelPet::RCmdSkillDamage* /*cmd*/) {
  NOT_BUILT();
}

int TrampleConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

int TrampleConf::CustomUpSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

float TrampleConf::CustomSkillDuration(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

float TrampleConf::CustomUpSkillDuration(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

float TrampleConf::TrampleRange() const { NOT_BUILT(); }

void TrampleConf::AddDizzyBuffToPet(QELObject* /*target*/, QelPet::PetData* /*pet*/, int /*roll*/) {
  NOT_BUILT();
}

DESCRIBE(TrampleSecConf, TrampleConf) {}

void TrampleSecConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

}  // namespace Conf
