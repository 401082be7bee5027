#include "pets/WorryConf.h"

namespace Conf {

DESCRIBE(CleavedSkyConf, PetSkillConf) {}

void CleavedSkyConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void CleavedSkyConf::OnSkillDamageTargets(QelPet::PetData* /*pet*/,
                                          QelPet::RCmdSkillDamage* /*cmd*/) {
  NOT_BUILT();
}

int CleavedSkyConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

int CleavedSkyConf::CustomUpSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

DESCRIBE(WorryConf, PetSkillConf) { FIELDS(beatk_buff_id, oppo_rate); }

void WorryConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void WorryConf::OnSkillDamageTargets(QelPet::PetData* /*pet*/, QelPet::RCmdSkillDamage* /*cmd*/) {
  NOT_BUILT();
}

int WorryConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

int WorryConf::CustomUpSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

}  // namespace Conf
