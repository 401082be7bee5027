// How much stronger the heroes of the computer are, by the level of its town centre.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct HeroPropPlusConf {
  int townLevel = 0;
  int armorPlus = 0;
  int hpPlus = 0;  // before a random factor, which lies within hpVar of 1
  int attackPlus = 0;
  float hpVar = 0;
  DESCRIBED(HeroPropPlusConf)
};

class UnrealConfManager : public BaseConf<UnrealConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_unreals";

  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<HeroPropPlusConf> GetHeroPropPlus(int townLevel);  // or else the first row

 private:
  Rows<HeroPropPlusConf> cnf_heroprops;
  DESCRIBED(UnrealConfManager)
};

}  // namespace Conf
