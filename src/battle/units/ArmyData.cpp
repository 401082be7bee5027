#include "battle/units/ArmyData.h"

DESCRIBE(ArmyData) {}

DESCRIBE(ArmyLevel) {}
