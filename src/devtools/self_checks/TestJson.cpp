#include "devtools/self_checks/TestJson.h"

namespace SkrelFramework {

DESCRIBE(ClsNum) {}

DESCRIBE(TestJson) {}

DESCRIBE(TestJsonEx) {}

}  // namespace SkrelFramework
