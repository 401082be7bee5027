#pragma once

#include "engine/store/DataAsset.h"

struct NormalConfigData : DataAsset {
  DESCRIBED(NormalConfigData)
};
