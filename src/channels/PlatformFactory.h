/*
 * Declares two assets, each with its row type nested inside, so rows are named through their
 * asset.
 */
#pragma once

#include "engine/store/DataAsset.h"

namespace QuvSP {

struct PlatformFactory : DataAsset {
  struct PlatformCls {
    DESCRIBED(PlatformCls)
  };
  DESCRIBED(PlatformFactory)
};

struct ZVPlatformAssets : DataAsset {
  struct PlatformSetting {
    DESCRIBED(PlatformSetting)
  };
  DESCRIBED(ZVPlatformAssets)
};

}  // namespace QuvSP
