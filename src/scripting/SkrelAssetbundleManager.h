#pragma once

namespace SkrelFramework {

struct SkrelAssetbundleManager {
  struct WeakAbRef {
    DESCRIBED(WeakAbRef)
  };
  DESCRIBED(SkrelAssetbundleManager)
};

}  // namespace SkrelFramework
