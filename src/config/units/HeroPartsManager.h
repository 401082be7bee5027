// An older table of what heroes are made of. It is loaded where the manager list names it; nothing
// reads it.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct HeroCompoundOldConf {
  int quality = 0;
  int decompose_soul = 0;
  int evolution_soul = 0;
  int star_coef = 0;
  int summon_soul = 0;
  int summon_price = 0;
  int evolution_price = 0;
  DESCRIBED(HeroCompoundOldConf)
};

class HeroPartsManager : public BaseConf<HeroPartsManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_hero_compounds";

  Rows<HeroCompoundOldConf> cnf_hero_compounds;

  void ParseServerConf(const std::string& bts) override;

 private:
  DESCRIBED(HeroPartsManager)
};

}  // namespace Conf
