/*
 * Describes BlazeConf as a PetSkillConf whose row adds beatk_buff_id, and defines its damage
 * hooks, two of which give whole-number damage for a PetItem.
 */
#include "pets/BlazeConf.h"

namespace Conf {

DESCRIBE(BlazeConf, PetSkillConf) { FIELDS(beatk_buff_id); }

void BlazeConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void BlazeConf::OnSkillDamageTargets(QelPet::PetData* /*pet*/, QelPet::RCmdSkillDamage* /*cmd*/) {
  NOT_BUILT();
}

int BlazeConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

int BlazeConf::CustomUpSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

}  // namespace Conf
