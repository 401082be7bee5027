#include "battle/magic/MagicLighting.h"

DESCRIBE(MagicLighting, QELMagic) {}
