#include "config/core/ConfManagerFactory.h"

namespace Conf {

DESCRIBE(ClsConf) {}

DESCRIBE(ConfManagerFactory, DataAsset) {}

}  // namespace Conf
