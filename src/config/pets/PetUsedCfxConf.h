#pragma once

namespace Conf {

enum class CfxSk : int { None = 0, Effect = 1, Sound = 2 };

enum class UsedApplyAim : int { None = 0, MySelf = 1, Target = 2, Custom = 3 };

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
  DESCRIBED(PetUsedCfxConf)
};

}  // namespace Conf
