/*
 * Describes three temple types without fields; only TemplePreData names a base.
 */
#include "game/TemplePreData.h"

DESCRIBE(TempleLevelPre) {}

DESCRIBE(TemplePre) {}

DESCRIBE(TemplePreData, DataAsset) {}
