#include "config/units/SkillConf.h"

namespace Conf {

DESCRIBE(SkillConf) {}

DESCRIBE(AuroraConf, SkillConf) {}

DESCRIBE(FlashStormConf, SkillConf) {}

DESCRIBE(SkillUpgradeConf) {}

DESCRIBE(FlashStormUpgradeConf, SkillUpgradeConf) {}

DESCRIBE(FollowSupportConf, SkillConf) {}

DESCRIBE(ProductionConf, SkillConf) {}

DESCRIBE(RockFallConf, SkillConf) {}

DESCRIBE(RockFallUpConf, SkillUpgradeConf) {}

DESCRIBE(Shockwave_01Conf, SkillConf) {}

DESCRIBE(StonebowlerConf, SkillConf) {}

DESCRIBE(StonebowlerUpgradeConf, SkillUpgradeConf) {}

DESCRIBE(Summon_01Conf, SkillConf) {}

DESCRIBE(SupportCallConf, SkillConf) {}

DESCRIBE(SupportCallUpgradeConf, SkillUpgradeConf) {}

DESCRIBE(ThunderstrikeConf, SkillConf) {}

DESCRIBE(WhirlwindConf, SkillConf) {}

DESCRIBE(WhirlwindUpgradeConf, SkillUpgradeConf) {}

DESCRIBE(Whirlwind_01Conf, SkillConf) {}

DESCRIBE(Whirlwind_02Conf, SkillConf) {}

}  // namespace Conf
