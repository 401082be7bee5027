/*
 * Describes the collector's record as BuildingData with two fields of its own.
 */
#include "game/ResourceCollectorData.h"

DESCRIBE(ResourceCollectorData, BuildingData) { FIELDS(lastClearTime, plunderedResourceNum); }
