// Heals the friend who needs it most, by itself once the pet is hurt enough.
#pragma once

#include "pets/skills/PetSkillConf.h"

namespace QelPet {
struct PetData;
struct PetItem;
struct RCmdSkillDamage;
}  // namespace QelPet

namespace Conf {

struct KissOfBlessConf : PetSkillConf {
  std::string buff_id;
  int auto_skill_hp_percent = 0;

  bool CanTriggerSkillEx(QelPet::PetData* pet) override;
  void OnSkillStart(QelPet::PetData* pet) override;
  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  int CustomSkillDamage(const QelPet::PetItem& pet) const override;
  int CustomUpSkillDamage(const QelPet::PetItem& pet) const override;
  DESCRIBED(KissOfBlessConf)
};

}  // namespace Conf
