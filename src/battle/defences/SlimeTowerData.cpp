/*
 * Describes the saved record, adding activeTimesLeft to what BuildingData holds.
 */
#include "battle/defences/SlimeTowerData.h"

DESCRIBE(SlimeTowerData, BuildingData) { FIELDS(activeTimesLeft); }
