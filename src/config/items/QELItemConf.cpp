#include "config/items/QELItemConf.h"

namespace Conf {

DESCRIBE(QELItemConf) {}

}  // namespace Conf
