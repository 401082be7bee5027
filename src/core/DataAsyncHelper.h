/*
 * Declares an asset type derived from DataAsset, plus a record and a helper that have no base.
 */
#pragma once

#include "engine/store/DataAsset.h"

namespace ZVTools {

struct DataAsyncAssets : DataAsset {
  DESCRIBED(DataAsyncAssets)
};

struct DataAsyncConf {
  DESCRIBED(DataAsyncConf)
};

struct DataAsyncHelper {
  DESCRIBED(DataAsyncHelper)
};

}  // namespace ZVTools
