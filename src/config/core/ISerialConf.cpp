#include "config/core/ISerialConf.h"

namespace Conf {

DESCRIBE(ISerialConf) {}

}  // namespace Conf
