#include "config/buildings/BuildExtraConf.h"

namespace Conf {

DESCRIBE(BuildExtraConf) {}

}  // namespace Conf
