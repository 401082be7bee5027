#include "game/SEData.h"

DESCRIBE(DungeonConfig) {}

DESCRIBE(ResourceGaragePacker) {}

DESCRIBE(SEData) {}

DESCRIBE(SELimit) {}
