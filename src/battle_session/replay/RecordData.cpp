/*
 * Lists the fields by which recorded units and hero orders are stored.
 */
#include "battle_session/replay/RecordData.h"

DESCRIBE(RecordData) { FIELDS(data, ReleaseTime); }

DESCRIBE(HeroOrder) { FIELDS(time, hero, position); }
