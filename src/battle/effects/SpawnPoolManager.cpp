#include "battle/effects/SpawnPoolManager.h"

DESCRIBE(SpawnPoolManager) {}
