/*
 * Describes the alliance castle's record as an extension of BuildingData, with its troops, storage
 * and last request time.
 */
#include "alliance/guild/GuildCastleData.h"

DESCRIBE(GuildCastleData, BuildingData) {
  FIELDS(dungeonMilitaries, reinforcements, isComplete, totalStorage, mCurrentStorage,
         lastRequestTime);
}
