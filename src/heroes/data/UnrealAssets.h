#pragma once

#include "engine/store/DataAsset.h"

struct UnrealAssets : DataAsset {
  DESCRIBED(UnrealAssets)
};
