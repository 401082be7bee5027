/*
 * Describes the enum by listing its members; a new kind needs an entry here too.
 */
#include "battle/magic/QELSkillID.h"

DESCRIBE_ENUM(QELSkillID) {
  MEMBERS(Whirlwind, Aurora, SupportCall, FootCall, Summon_01, Shockwave_01, Whirlwind_01,
          Whirlwind_02, Qinglongaoyi, FlashStorm, Production, Thunderstrike, Stonebowler, RockFall,
          FollowSupport);
}
