// Makes up names for players who have no idea.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

enum class RndSk : int { Prefix = 0, Name = 1 };

struct RndNameConf {
  std::string category;  // a member of RndSk
  std::string val;
  DESCRIBED(RndNameConf)
};

class RndNameConfManager : public BaseConf<RndNameConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_rnd_names";

  void ParseServerConf(const std::string& bts) override;

  std::string GetRndName();  // empty without a table

 private:
  std::vector<RndNameConf> cnf_cached_prefixs, cnf_cached_names;
  DESCRIBED(RndNameConfManager)
};

}  // namespace Conf
