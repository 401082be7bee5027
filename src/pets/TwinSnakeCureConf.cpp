/*
 * Describes two cure skill configurations and defines the same set of hooks for both: a trigger
 * check, two damage callbacks, two damage amounts and a cure range. Both name PetSkillConf as
 * their base and neither builds on the other. Method bodies consist of NOT_BUILT().
 */
#include "pets/TwinSnakeCureConf.h"

namespace Conf {

DESCRIBE(TwinSnakeCureConf, PetSkillConf) {
  FIELDS(buff_id, beatk_buff_id, range, boss_range, auto_skill_hp_percent);
}

bool TwinSnakeCureConf::CanTriggerSkillEx(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void TwinSnakeCureConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void TwinSnakeCureConf::OnSkillDamageTargets(QelPet::PetData* /*pet*/,
                                             QelPet::RCmdSkillDamage* /*cmd*/) {
  NOT_BUILT();
}

// The pet is a const reference and the method is const, so working out the amount can change
// neither the pet nor the configuration through them.
int TwinSnakeCureConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

int TwinSnakeCureConf::CustomUpSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

float TwinSnakeCureConf::CureRange() const { NOT_BUILT(); }

// Repeats the five TwinSnakeCureConf fields and adds forbidRange. The lists are independent, so a
// new shared field has to go into both.
DESCRIBE(CureOfRainConf, PetSkillConf) {
  FIELDS(forbidRange, buff_id, beatk_buff_id, range, boss_range, auto_skill_hp_percent);
}

bool CureOfRainConf::CanTriggerSkillEx(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void CureOfRainConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void CureOfRainConf::OnSkillDamageTargets(QelPet::PetData* /*pet*/,
                                          QelPet::RCmdSkillDamage* /*cmd*/) {
  NOT_BUILT();
}

int CureOfRainConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

int CureOfRainConf::CustomUpSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

float CureOfRainConf::CureRange() const { NOT_BUILT(); }

}  // namespace Conf
