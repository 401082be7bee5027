/*
 * Describes ZVAutoSetProperties as a Component without parts or handlers.
 */
#include "devtools/inert/ZVOrvimAtt.h"

namespace ZVTools {

DESCRIBE(ZVAutoSetProperties, Component) {}

}  // namespace ZVTools
