// Challenges between players: what further ones cost, and how high one may aim.
#pragma once

#include "config/core/BaseConf.h"
#include "game/player/Resource.h"

namespace Conf {

class ChallengeConfManager : public BaseConf<ChallengeConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_challenge_tax-cnf_challenge_gems";

  struct GemConfig {
    int times = 0;  // of the purchase that this row prices
    int gem = 0;
    int maxRank = 0;  // in the first row only
    DESCRIBED(GemConfig)
  };
  struct TaxConfig {
    int townCenterLv = 0;
    Resource resType = RESOURCE_Gold;
    int count = 0;
    DESCRIBED(TaxConfig)
  };
  struct ChallengeConf {
    std::vector<TaxConfig> cnf_challenge_tax;
    std::vector<GemConfig> cnf_challenge_gems;
    DESCRIBED(ChallengeConf)
  };

  void ParseServerConf(const std::string& bts) override;

  int MaxRank();
  int GetGem(int times);  // after so many purchases; -1 when no further one is possible
  int GetTax(int lv);

 private:
  ChallengeConf mCnf;
  DESCRIBED(ChallengeConfManager)
};

}  // namespace Conf
