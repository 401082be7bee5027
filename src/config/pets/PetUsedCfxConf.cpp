#include "config/pets/PetUsedCfxConf.h"

namespace Conf {

DESCRIBE_ENUM(CfxSk) { MEMBERS(None, Effect, Sound); }

DESCRIBE_ENUM(UsedApplyAim) { MEMBERS(None, MySelf, Target, Custom); }

DESCRIBE_ENUM(UsedApplySk) {
  MEMBERS(None, SkillStart, SkillDamage, SkillOver, SeckillStart, SeckillDamage, SeckillOver,
          SkillShoot, AttackShoot, Hitted, Put, StartAttack, Dead, Victory, FlySkill, Weak, Repress,
          Repress2, AtkCdCfx, AtkHpCfx, DummyAppear);
}

DESCRIBE(PetUsedCfxConf) {}

}  // namespace Conf
