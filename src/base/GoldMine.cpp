#include "base/GoldMine.h"

DESCRIBE(Farm, ResourceCollector) {}

DESCRIBE(GoldMine, ResourceCollector) {}
