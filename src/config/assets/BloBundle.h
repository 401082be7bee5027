#pragma once

#include "engine/store/DataAsset.h"

struct BloBundle : DataAsset {
  DESCRIBED(BloBundle)
};

struct BloPacker : DataAsset {
  DESCRIBED(BloPacker)
};
