#include "config/modes/ATutConf.h"

namespace Conf {

DESCRIBE(ATutConf) {}

}  // namespace Conf
