#include "battle/magic/FlashStorm.h"

DESCRIBE(FlashStorm, QELSkill) {}

DESCRIBE(QelThunderstrike, QELSkill) {}

DESCRIBE_ENUM(QelThunderstrike::SkillSK) { MEMBERS(); }
