/*
 * Declares a data asset with two nested row types, GemConfig and TaxConfig.
 */
#pragma once

#include "engine/store/DataAsset.h"

namespace Pvp {

struct ChallengeAssets : DataAsset {
  struct GemConfig {
    DESCRIBED(GemConfig)
  };
  struct TaxConfig {
    DESCRIBED(TaxConfig)
  };
  DESCRIBED(ChallengeAssets)
};

}  // namespace Pvp
