#include "devtools/inert/ZVOrvimAtt.h"

namespace ZVTools {

DESCRIBE(ZVAutoSetProperties, Component) {}

DESCRIBE(ZVOrvimAtt) {}

DESCRIBE(ZVOrvimAutoProperties, ZVOrvimAtt) {}

DESCRIBE(ZVOrvimButton, ZVOrvimAtt) {}

}  // namespace ZVTools
