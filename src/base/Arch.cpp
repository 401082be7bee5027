#include "base/Arch.h"

DESCRIBE(Arch, QELBuilding) {}

DESCRIBE(ArchPredefinedData, BuildingBasePredefinedData) {}

DESCRIBE(ArchUpgradePredefinedData, BuildingUpgradePredefinedData) {}
