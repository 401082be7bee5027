#pragma once

#include "engine/store/DataAsset.h"

struct BanString : DataAsset {
  DESCRIBED(BanString)
};

struct BanStringOrder : DataAsset {
  DESCRIBED(BanStringOrder)
};
