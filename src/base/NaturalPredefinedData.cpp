/*
 * Describes four records, of which only NaturalPredefinedData has a base, DataAsset.
 */
#include "base/NaturalPredefinedData.h"

DESCRIBE(NaturalBasePredefinedData) {}

DESCRIBE(NaturalPredefinedData, DataAsset) {}

DESCRIBE(NaturalRespawnProbData) {}

DESCRIBE(RespawnData) {}
