#include "game/BarracksData.h"

DESCRIBE(AlchemyData, BuildingData) {}

DESCRIBE(BarracksData, BuildingData) {}
