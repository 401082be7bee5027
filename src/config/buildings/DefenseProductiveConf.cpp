#include "config/buildings/DefenseProductiveConf.h"

namespace Conf {

DESCRIBE(DefenseProductiveConf) {}

}  // namespace Conf
