#pragma once

#include "engine/store/DataAsset.h"

namespace Conf {

struct BuiltInItemAssets : DataAsset {
  DESCRIBED(BuiltInItemAssets)
};

}  // namespace Conf
