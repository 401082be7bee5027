#include "battle/magic/MagicHeal.h"

DESCRIBE(MagicHeal, QELMagic) {}
