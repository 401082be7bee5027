#include "config/modes/UnrealConfManager.h"

namespace Conf {

DESCRIBE(HeroPropPlusConf) {}

DESCRIBE(UnrealConfManager, Conf::AConf) {}

}  // namespace Conf
