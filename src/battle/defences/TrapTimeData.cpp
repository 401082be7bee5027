/*
 * Adds the deadline to the described fields of a building record.
 */
#include "battle/defences/TrapTimeData.h"

DESCRIBE(TrapTimeData, BuildingData) { FIELDS(effectEndTime); }
