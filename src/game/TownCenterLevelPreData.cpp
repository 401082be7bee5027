#include "game/TownCenterLevelPreData.h"

DESCRIBE(BuildingCountPreData) {}

DESCRIBE(TownCenterLevelPreData, DataAsset) {}
