/*
 * Declares four records for natural objects and their respawn; one of them is a DataAsset.
 */
#pragma once

#include "engine/store/DataAsset.h"

struct NaturalBasePredefinedData {
  DESCRIBED(NaturalBasePredefinedData)
};

struct NaturalPredefinedData : DataAsset {
  DESCRIBED(NaturalPredefinedData)
};

struct NaturalRespawnProbData {
  DESCRIBED(NaturalRespawnProbData)
};

struct RespawnData {
  DESCRIBED(RespawnData)
};
