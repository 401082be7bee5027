/*
 * Describes BuiltInCoin as an Inv::Item without further described fields.
 */
#include "config/items/BuiltInCoin.h"

namespace Conf {

DESCRIBE(BuiltInCoin, Inv::Item) {}

}  // namespace Conf
