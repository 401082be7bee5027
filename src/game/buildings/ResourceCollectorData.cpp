/*
 * Lists the two fields the record adds to BuildingData and gives each its server name.
 */
#include "game/buildings/ResourceCollectorData.h"

#include "core/json/ServerNameAttribute.h"

DESCRIBE(ResourceCollectorData, BuildingData) {
  FIELDS(lastClearTime, plunderedResourceNum);
  MARK(lastClearTime, ServerNameAttribute{"last_clear_time"});
  MARK(plunderedResourceNum, ServerNameAttribute{"plundered_num"});
}
