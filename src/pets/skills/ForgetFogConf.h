// A fog that hides friends and makes enemies forget whom they attacked.
#pragma once

#include "pets/skills/PetSkillConf.h"

namespace QelPet {
struct PetData;
struct PetItem;
struct RCmdSkillDamage;
}  // namespace QelPet

namespace Conf {

struct ForgetFogConf : PetSkillConf {
  std::string buff_id;
  std::string beatk_buff_id;
  std::string stealth_buff_id;
  float range = 0, boss_range = 0;

  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  float CustomSkillDuration(const QelPet::PetItem& pet) const override;
  float CustomUpSkillDuration(const QelPet::PetItem& pet) const override;

  float ForgetRange() const;
  DESCRIBED(ForgetFogConf)
};

}  // namespace Conf
