/*
 * Declares two data asset types that add nothing to DataAsset.
 */
#pragma once

#include "engine/store/DataAsset.h"

struct HellTowerPredefinedData : DataAsset {
  DESCRIBED(HellTowerPredefinedData)
};

struct HellTowerUpgradePredefinedData : DataAsset {
  DESCRIBED(HellTowerUpgradePredefinedData)
};
