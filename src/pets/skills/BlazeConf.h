// Shoots fire at the pet's target, which goes on burning.
#pragma once

#include "pets/skills/PetSkillConf.h"

namespace QelPet {
struct PetData;
struct PetItem;
struct RCmdSkillDamage;
}  // namespace QelPet

namespace Conf {

struct BlazeConf : PetSkillConf {
  std::string beatk_buff_id;

  bool CanUseSkillEx(QelPet::PetData* pet) override { return IsInSkillRange(pet); }
  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  int CustomSkillDamage(const QelPet::PetItem& pet) const override;
  int CustomUpSkillDamage(const QelPet::PetItem& pet) const override;
  DESCRIBED(BlazeConf)
};

}  // namespace Conf
