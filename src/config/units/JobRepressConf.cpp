#include "config/units/JobRepressConf.h"

namespace Conf {

DESCRIBE_ENUM(RepressCategory) { MEMBERS(); }

DESCRIBE(JobRepressConf) {}

DESCRIBE(RepressLevelConf) {}

}  // namespace Conf
