/*
 * Lists the fields of four plain records, which have no logic here.
 */
#include "game/effects_and_sound/SEData.h"

DESCRIBE(SEData) { FIELDS(clip, LimitTime, Time); }

DESCRIBE(SELimit) { FIELDS(SEName, LimitTime); }

DESCRIBE(ResourceGaragePacker) { FIELDS(building, capacityMax, resource); }

DESCRIBE(DungeonConfig) { FIELDS(dungeonId, lootCfgs); }
