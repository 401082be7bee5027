/*
 * Describes three guild and player ranking types, with no fields listed.
 */
#include "alliance/GuildRankData.h"

DESCRIBE(GuildJoinData) {}

DESCRIBE(GuildRankData) {}

DESCRIBE(PlayerRankData) {}
