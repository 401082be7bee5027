#pragma once

namespace Conf {

struct ExchangeAwardsData {
  DESCRIBED(ExchangeAwardsData)
};

struct ExchangeBuildData {
  DESCRIBED(ExchangeBuildData)
};

}  // namespace Conf
