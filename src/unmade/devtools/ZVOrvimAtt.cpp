/*
 * Describes the one component of the header; the marks are plain types.
 */
#include "unmade/devtools/ZVOrvimAtt.h"

namespace ZVTools {

DESCRIBE(ZVAutoSetProperties, Component) {}

}  // namespace ZVTools
