/*
 * Describes the data of two producing buildings; AlchemyData has one field more, alchemyList.
 */
#include "game/BarracksData.h"

DESCRIBE(BarracksData, BuildingData) { FIELDS(trainStartTime, trainList, buffered); }

DESCRIBE(AlchemyData, BuildingData) { FIELDS(trainStartTime, trainList, buffered, alchemyList); }
