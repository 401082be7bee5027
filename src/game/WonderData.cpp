#include "game/WonderData.h"

DESCRIBE(WonderData, BuildingData) {}
