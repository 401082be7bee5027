/*
 * Describes the effects and sounds of a pet's battle moments, and gathers a row's three effect
 * fields into one list.
 */
#include "config/pets/PetUsedCfxConf.h"

namespace Conf {

DESCRIBE_ENUM(CfxSk) { MEMBERS(None, Effect, Sound); }

DESCRIBE_ENUM(UsedApplyAim) { MEMBERS(None, MySelf, Target, Custom); }

DESCRIBE_ENUM(UsedApplySk) {
  MEMBERS(None, SkillStart, SkillDamage, SkillOver, SeckillStart, SeckillDamage, SeckillOver,
          SkillShoot, AttackShoot, Hitted, Put, StartAttack, Dead, Victory, FlySkill, Weak, Repress,
          Repress2, AtkCdCfx, AtkHpCfx, DummyAppear);
}

DESCRIBE(PetUsedCfxConf) {
  FIELDS(pet_id, cfx_type, apply_type, apply_aim, effect_1, effect_2, effect_3);
}

const std::vector<std::string>& PetUsedCfxConf::Cfxs() const {
  // Unnamed fields drop out and the order stays: with only effect_1 and effect_3 named, the list
  // has two entries, in that order.
  return mCfxs.get([this] {
    std::vector<std::string> named = {effect_1, effect_2, effect_3};
    std::erase(named, "");
    return named;
  });
}

}  // namespace Conf
