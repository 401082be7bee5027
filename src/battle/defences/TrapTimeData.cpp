#include "battle/defences/TrapTimeData.h"

DESCRIBE(TrapTimeData, BuildingData) {}
