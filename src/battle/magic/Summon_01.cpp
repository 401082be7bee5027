#include "battle/magic/Summon_01.h"

DESCRIBE(Summon_01, QELSkill) {}

DESCRIBE_ENUM(Summon_01::SummonSk) { MEMBERS(); }

DESCRIBE(SupportCall, QELSkill) {}
