#include "battle/magic/MagicEarthquake.h"

DESCRIBE(MagicEarthquake, QELMagic) {}
