// Effects and sounds that a pet plays at one moment of its battle.
#pragma once

#include "config/core/Rows.h"

namespace Conf {

enum class CfxSk : int { None = 0, Effect = 1, Sound = 2 };

// On whom.
enum class UsedApplyAim : int { None = 0, MySelf = 1, Target = 2, Custom = 3 };

// When.
enum class UsedApplySk : int {
  None = 0,
  SkillStart = 1,
  SkillDamage = 2,
  SkillOver = 3,
  SeckillStart = 4,
  SeckillDamage = 5,
  SeckillOver = 6,
  SkillShoot = 7,
  AttackShoot = 8,
  Hitted = 9,
  Put = 10,
  StartAttack = 11,
  Dead = 12,
  Victory = 13,
  FlySkill = 14,
  Weak = 15,
  Repress = 16,
  Repress2 = 17,
  AtkCdCfx = 18,
  AtkHpCfx = 19,
  DummyAppear = 20
};

struct PetUsedCfxConf {
  std::string pet_id;  // "all" for every pet
  CfxSk cfx_type = CfxSk::None;
  UsedApplySk apply_type = UsedApplySk::None;
  UsedApplyAim apply_aim = UsedApplyAim::None;
  std::string effect_1, effect_2, effect_3;

  const std::vector<std::string>& Cfxs() const;  // those that are named

 private:
  Parsed<std::vector<std::string>> mCfxs;
  DESCRIBED(PetUsedCfxConf)
};

}  // namespace Conf
