#include "base/MilitaryCamp.h"

DESCRIBE(MilitaryCamp, QELBuilding) {}

DESCRIBE(MilitaryCampData, BuildingData) {}
