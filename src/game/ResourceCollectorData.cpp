#include "game/ResourceCollectorData.h"

DESCRIBE(ResourceCollectorData, BuildingData) {}
