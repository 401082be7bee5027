#include "devtools/self_checks/NetworkTest.h"

namespace SkrelFramework {

DESCRIBE(NetworkTest) {}

}  // namespace SkrelFramework
