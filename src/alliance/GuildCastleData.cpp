/*
 * Describes GuildCastleData as BuildingData with no further fields listed.
 */
#include "alliance/GuildCastleData.h"

DESCRIBE(GuildCastleData, BuildingData) {}
