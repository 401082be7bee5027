/*
 * Describes two data assets that have no fields of their own.
 */
#include "battle/defences/HellTowerPredefinedData.h"

DESCRIBE(HellTowerPredefinedData, DataAsset) {}

DESCRIBE(HellTowerUpgradePredefinedData, DataAsset) {}
