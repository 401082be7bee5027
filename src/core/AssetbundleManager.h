/*
 * Declares AssetbundleManager together with two nested types that each carry their own
 * description.
 */
#pragma once

namespace ZVTools {

struct AssetbundleManager {
  struct AbWaitRef {
    DESCRIBED(AbWaitRef)
  };
  struct AssetBundleRef {
    DESCRIBED(AssetBundleRef)
  };
  DESCRIBED(AssetbundleManager)
};

}  // namespace ZVTools
