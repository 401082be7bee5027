/*
 * Lists the fields of a grant: buildings, each a type with a level.
 */
#include "config/shop/ExchangeAwardsData.h"

namespace Conf {

DESCRIBE(ExchangeBuildData) { FIELDS(build_type, level); }

DESCRIBE(ExchangeAwardsData) { FIELDS(new_build); }

}  // namespace Conf
