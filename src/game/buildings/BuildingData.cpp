/*
 * Registers the building's fields; the state and end time get server names, while BuildRect is
 * given none.
 */
#include "game/buildings/BuildingData.h"

#include "core/json/ServerNameAttribute.h"

DESCRIBE(BuildingData, ObjectData) {
  FIELDS(buildingState, updateEndTime, BuildRect);
  MARK(buildingState, ServerNameAttribute{"status"});
  MARK(updateEndTime, ServerNameAttribute{"update_end_time"});
}

DESCRIBE(BuildingLimited) { FIELDS(allowCount, allowLevel); }
