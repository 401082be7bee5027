/*
 * Describes both defence data types over their building bases, adding no members.
 */
#include "battle/defences/DefencePredefinedData.h"

DESCRIBE(DefencePredefinedData, BuildingBasePredefinedData) {}

DESCRIBE(DefenceUpgradePredefinedData, BuildingUpgradePredefinedData) {}
