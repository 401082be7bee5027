#include "battle/magic/MagicFroze.h"

DESCRIBE(MagicFroze, QELMagic) {}

DESCRIBE_ENUM(MagicFroze::FrozeSk) { MEMBERS(); }

DESCRIBE(MagicFroze::FrozeAtkCnf) {}

DESCRIBE(MagicFroze_FrozeSettings) {}
