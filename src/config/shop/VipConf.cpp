/*
 * Describes the rows of the VIP table. Each kind takes category and level from VipBaseConf and
 * adds a list called privileges, which holds items in PeriodConf and privileges in the others.
 */
#include "config/shop/VipConf.h"

namespace Conf {

DESCRIBE_ENUM(CategorySk) { MEMBERS(Vip, Iron, Period, VipHero); }

// The numbers jump from 5 for GetIron to 603 for HeroAnthony, so a member's place in this list
// does not give its number.
DESCRIBE_ENUM(PrivilegeType) {
  MEMBERS(None, Dungeons, EmpireOfRaids, Alchemy, ChallengeCount, GetIron, HeroAnthony, ArenaCount,
          PetRaid);
}

DESCRIBE(PrivilegeConf) { FIELDS(type, number); }

DESCRIBE(VipItemConf) { FIELDS(item_code, item_level, stack); }

DESCRIBE(VipBaseConf) { FIELDS(category, level); }

DESCRIBE(VipConf, VipBaseConf) { FIELDS(cost, privileges); }

DESCRIBE(VipGetIronDescriptionConf, VipBaseConf) { FIELDS(privileges); }

DESCRIBE(PeriodConf, VipBaseConf) { FIELDS(privileges); }

DESCRIBE(VipHeroConf, VipBaseConf) { FIELDS(privileges); }

}  // namespace Conf
