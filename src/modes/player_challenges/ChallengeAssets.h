// Prices of challenges between players, as they come with the program. The server's tables have the
// same ones.
#pragma once

#include "engine/store/DataAsset.h"
#include "game/player/Resource.h"

namespace Pvp {

struct ChallengeAssets : DataAsset {
  struct TaxConfig {
    int townCenterLv = 0;
    Resource resType = RESOURCE_Gold;
    int count = 0;
    DESCRIBED(TaxConfig)
  };
  struct GemConfig {
    int times = 0;  // the challenge for which it is paid, from 1
    int gem = 0;
    DESCRIBED(GemConfig)
  };

  static constexpr const char* RES_NAME = "ChallengeAssets";

  std::vector<TaxConfig> taxCfgs;
  std::vector<GemConfig> gemCfgs;
  int maxRank = 0;

  static Ref<ChallengeAssets> Instance();
  int GetGem(int times) const;  // after so many challenges; -1 when there are no more
  int GetTax(int lv) const;     // of a town centre's level; the highest for an unknown one
  DESCRIBED(ChallengeAssets)
};

}  // namespace Pvp
