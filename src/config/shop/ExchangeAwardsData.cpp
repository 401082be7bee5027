#include "config/shop/ExchangeAwardsData.h"

namespace Conf {

DESCRIBE(ExchangeAwardsData) {}

DESCRIBE(ExchangeBuildData) {}

}  // namespace Conf
