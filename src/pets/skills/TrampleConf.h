// A stamp that hurts and dizzies all around.
#pragma once

#include "pets/skills/PetSkillConf.h"

namespace Conf {

struct TrampleConf : PetSkillConf {
  std::string buff_id;
  float range = 0, boss_range = 0;
  int oppo_rate = 0;

  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  int CustomSkillDamage(const QelPet::PetItem& pet) const override;
  int CustomUpSkillDamage(const QelPet::PetItem& pet) const override;
  float CustomSkillDuration(const QelPet::PetItem& pet) const override;
  float CustomUpSkillDuration(const QelPet::PetItem& pet) const override;

  float TrampleRange() const;
  void AddDizzyBuffToPet(QELObject* target, QelPet::PetData* pet, int roll);
  DESCRIBED(TrampleConf)
};

// The second skill kills all pets in range first.
struct TrampleSecConf : TrampleConf {
  void OnSkillDamage(QelPet::PetData* pet) override;
  DESCRIBED(TrampleSecConf)
};

}  // namespace Conf
