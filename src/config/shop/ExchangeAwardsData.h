// What an exchange in the shop grants.
#pragma once

namespace Conf {

struct ExchangeBuildData {
  int build_type = 0;
  int level = 0;
  DESCRIBED(ExchangeBuildData)
};

struct ExchangeAwardsData {
  std::vector<ExchangeBuildData> new_build;
  DESCRIBED(ExchangeAwardsData)
};

}  // namespace Conf
