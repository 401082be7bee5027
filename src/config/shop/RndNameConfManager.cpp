#include "config/shop/RndNameConfManager.h"

namespace Conf {

DESCRIBE_ENUM(RndSk) { MEMBERS(); }

DESCRIBE(RndNameConf) {}

DESCRIBE(RndNameConfManager, Conf::AConf) {}

}  // namespace Conf
