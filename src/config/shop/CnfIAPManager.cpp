#include "config/shop/CnfIAPManager.h"

namespace Conf {

DESCRIBE(CnfCustomIAP) {}

DESCRIBE(CnfIAPManager, Conf::AConf) {}

}  // namespace Conf
