#pragma once

#include "engine/store/DataAsset.h"

namespace QuvData {

struct ZVControlCenterAssets : DataAsset {
  DESCRIBED(ZVControlCenterAssets)
};

}  // namespace QuvData
