#include "config/shop/VipConf.h"

namespace Conf {

DESCRIBE_ENUM(CategorySk) { MEMBERS(); }

DESCRIBE_ENUM(PrivilegeType) {
  MEMBERS(None, Dungeons, EmpireOfRaids, Alchemy, ChallengeCount, GetIron, HeroAnthony, ArenaCount,
          PetRaid);
}

DESCRIBE(VipBaseConf) {}

DESCRIBE(PeriodConf, VipBaseConf) {}

DESCRIBE(PrivilegeConf) {}

DESCRIBE(VipConf, VipBaseConf) {}

DESCRIBE(VipGetIronDescriptionConf, VipBaseConf) {}

DESCRIBE(VipHeroConf, VipBaseConf) {}

DESCRIBE(VipItemConf) {}

}  // namespace Conf
