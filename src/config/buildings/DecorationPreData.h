/*
 * Declares two decoration types that differ only in the base they extend.
 */
#pragma once

#include "engine/store/DataAsset.h"
#include "game/BuildingPredefinedData.h"

struct DecorationBasePreData : BuildingBasePredefinedData {
  DESCRIBED(DecorationBasePreData)
};

struct DecorationPreData : DataAsset {
  DESCRIBED(DecorationPreData)
};
