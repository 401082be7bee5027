/*
 * Lists the fields of four plain records that have no methods here.
 */
#include "game/SEData.h"

DESCRIBE(SEData) { FIELDS(clip, LimitTime, Time); }

DESCRIBE(SELimit) { FIELDS(SEName, LimitTime); }

DESCRIBE(ResourceGaragePacker) { FIELDS(building, capacityMax, resource); }

DESCRIBE(DungeonConfig) { FIELDS(dungeonId, lootCfgs); }
