/*
 * Describes the eagle's saved mode and its count of shots left.
 */
#include "battle/defences/GuardianEagleData.h"

DESCRIBE(GuardianEagleData, BuildingData) { FIELDS(attackMode, activeTimesLeft); }
