// Skills that heal friends in range, by themselves once somebody is hurt enough.
#pragma once

#include "pets/skills/PetSkillConf.h"

namespace QelPet {
struct PetData;
struct PetItem;
struct RCmdSkillDamage;
}  // namespace QelPet

namespace Conf {

// The buff's length is skill_interval times skill_times, so changing either one also changes the
// total shown in windows.
struct TwinSnakeCureConf : PetSkillConf {
  std::string buff_id;
  std::string beatk_buff_id;
  // boss_range takes the place of range in boss mode; the two are not added.
  float range = 0, boss_range = 0;
  // The percentage handed to IsHurtBelow, which decides whether the skill starts by itself.
  int auto_skill_hp_percent = 0;

  bool CanTriggerSkillEx(QelPet::PetData* pet) override;
  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  int CustomSkillDamage(const QelPet::PetItem& pet) const override;
  int CustomUpSkillDamage(const QelPet::PetItem& pet) const override;

  float CureRange() const;
  DESCRIBED(TwinSnakeCureConf)
};

// Repeats several fields of TwinSnakeCureConf without deriving from it, so a change to the shared
// rules has to be made in both.
struct CureOfRainConf : PetSkillConf {
  float forbidRange = 0;
  std::string buff_id;
  std::string beatk_buff_id;
  float range = 0, boss_range = 0;
  int auto_skill_hp_percent = 0;

  bool CanTriggerSkillEx(QelPet::PetData* pet) override;
  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  int CustomSkillDamage(const QelPet::PetItem& pet) const override;
  int CustomUpSkillDamage(const QelPet::PetItem& pet) const override;

  float CureRange() const;
  DESCRIBED(CureOfRainConf)
};

}  // namespace Conf
