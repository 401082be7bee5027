// Skills against one target: a strike out of the sky, and worry, which hurts for a while.
#pragma once

#include "pets/skills/PetSkillConf.h"

namespace QelPet {
struct PetData;
struct PetItem;
struct RCmdSkillDamage;
}  // namespace QelPet

namespace Conf {

struct CleavedSkyConf : PetSkillConf {
  bool CanUseSkillEx(QelPet::PetData* pet) override { return IsInSkillRange(pet); }
  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  int CustomSkillDamage(const QelPet::PetItem& pet) const override;
  int CustomUpSkillDamage(const QelPet::PetItem& pet) const override;
  DESCRIBED(CleavedSkyConf)
};

struct WorryConf : PetSkillConf {
  std::string beatk_buff_id;
  int oppo_rate = 0;

  bool CanUseSkillEx(QelPet::PetData* pet) override { return IsInSkillRange(pet); }
  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  int CustomSkillDamage(const QelPet::PetItem& pet) const override;
  int CustomUpSkillDamage(const QelPet::PetItem& pet) const override;
  DESCRIBED(WorryConf)
};

}  // namespace Conf
