#include "base/Laboratory.h"

DESCRIBE(Laboratory, QELBuilding) {}

DESCRIBE(LaboratoryData, BuildingData) {}
