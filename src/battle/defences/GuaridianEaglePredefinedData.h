/*
 * Declares two data asset types that add no fields to DataAsset.
 */
#pragma once

#include "engine/store/DataAsset.h"

struct GuaridianEaglePredefinedData : DataAsset {
  DESCRIBED(GuaridianEaglePredefinedData)
};

struct GuaridianEagleUpgradePredefinedData : DataAsset {
  DESCRIBED(GuaridianEagleUpgradePredefinedData)
};
