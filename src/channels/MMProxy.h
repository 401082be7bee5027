/*
 * Declares the pay id table as a data asset, with its entry type nested inside, and MMProxy.
 */
#pragma once

#include "engine/object/Component.h"
#include "engine/store/DataAsset.h"

struct MMIapCodeAssets : DataAsset {
  struct MmIdMatcher {
    DESCRIBED(MmIdMatcher)
  };
  DESCRIBED(MMIapCodeAssets)
};

class MMProxy : public Component {
 public:
  DESCRIBED(MMProxy)
};
