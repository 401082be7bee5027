// A storm of ghosts that drains all around the target.
#pragma once

#include "pets/skills/PetSkillConf.h"

namespace Conf {

struct GhostStormConf : PetSkillConf {
  std::string buff_id;
  float skill_hp_rate = 0;
  float range = 0, boss_range = 0;

  bool CanUseSkillEx(QelPet::PetData* pet) override { return IsInSkillRange(pet); }
  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  int CustomSkillDamage(const QelPet::PetItem& pet) const override;
  int CustomUpSkillDamage(const QelPet::PetItem& pet) const override;

  float GhostRange() const;
  void AddGhostStreamToTarget(QelPet::PetData* pet, QELObject* target, float duration, int atkVal);
  DESCRIBED(GhostStormConf)
};

// The second skill kills all pets in range first.
struct GhostStormSecConf : GhostStormConf {
  void OnSkillDamage(QelPet::PetData* pet) override;
  DESCRIBED(GhostStormSecConf)
};

}  // namespace Conf
