#include "config/units/SkillConf.h"

namespace Conf {

DESCRIBE(SkillConf) { FIELDS(name, type, triggerTime); }

DESCRIBE(SkillUpgradeConf) { FIELDS(attackValue, attackRange, probability); }

DESCRIBE(WhirlwindUpgradeConf, SkillUpgradeConf) { FIELDS(duration, interval); }

DESCRIBE(WhirlwindConf, SkillConf) { FIELDS(upgradeData); }

DESCRIBE(Whirlwind_01Conf, SkillConf) { FIELDS(upgradeData); }

DESCRIBE(Whirlwind_02Conf, SkillConf) { FIELDS(upgradeData); }

DESCRIBE(SupportCallUpgradeConf, SkillUpgradeConf) { FIELDS(intervalTime, hero_level); }

DESCRIBE(SupportCallConf, SkillConf) { FIELDS(upgradeData); }

DESCRIBE(Summon_01Conf, SkillConf) { FIELDS(upgradeData); }

DESCRIBE(FollowSupportConf, SkillConf) { FIELDS(upgradeData); }

DESCRIBE(AuroraConf, SkillConf) { FIELDS(speed, upgradeData); }

DESCRIBE(Shockwave_01Conf, SkillConf) { FIELDS(speed, upgradeData); }

DESCRIBE(FlashStormUpgradeConf, SkillUpgradeConf) { FIELDS(attackTimes, rndRadius); }

DESCRIBE(FlashStormConf, SkillConf) { FIELDS(attackValue, attackRange, interval, upgradeData); }

DESCRIBE(ProductionConf, SkillConf) { FIELDS(attackValue, attackRange, interval, upgradeData); }

DESCRIBE(ThunderstrikeConf, SkillConf) { FIELDS(upgradeData, interval, attackTimes); }

DESCRIBE(StonebowlerUpgradeConf, SkillUpgradeConf) {
  FIELDS(duration, attackTimes, rndRadius, favoriteTargets, antiFavors, anti_bless_targets,
         anti_hp_bless, anti_atk_bless);
}

int StonebowlerUpgradeConf::GetFavoriteAtk(QELObjectID /*atkId*/) const { NOT_BUILT(); }

int StonebowlerUpgradeConf::GetBlessHpPercent(QELObjectID /*atkId*/) const { NOT_BUILT(); }

int StonebowlerUpgradeConf::GetBlessAtkPercent(QELObjectID /*atkId*/) const { NOT_BUILT(); }

DESCRIBE(StonebowlerConf, SkillConf) { FIELDS(interval, intervalTime, upgradeData); }

DESCRIBE(RockFallUpConf, SkillUpgradeConf) {
  FIELDS(attackTimes, rndRadius, favoriteTargets, antiFavors);
}

int RockFallUpConf::GetFavoriteAtk(QELObjectID /*atkId*/) const { NOT_BUILT(); }

DESCRIBE(RockFallConf, SkillConf) { FIELDS(interval, skillDelay, upgradeData); }

}  // namespace Conf
