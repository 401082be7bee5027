/*
 * Describes two data assets that have no fields of their own.
 */
#include "battle/defences/GuaridianEaglePredefinedData.h"

DESCRIBE(GuaridianEaglePredefinedData, DataAsset) {}

DESCRIBE(GuaridianEagleUpgradePredefinedData, DataAsset) {}
