/*
 * Binds two predefined-data records to their bases; neither lists fields.
 */
#include "base/EmpireCastlePredefinedData.h"

DESCRIBE(EmpireCastlePredefinedData, BuildingBasePredefinedData) {}

DESCRIBE(EmpireCastleUpgradePredefinedData, BuildingUpgradePredefinedData) {}
