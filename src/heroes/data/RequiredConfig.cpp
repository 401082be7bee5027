#include "heroes/data/RequiredConfig.h"

DESCRIBE(EquipmentPredefinedData) {}

DESCRIBE(RequiredConfig) {}

DESCRIBE(Resouce_BreakdownConfig) {}
