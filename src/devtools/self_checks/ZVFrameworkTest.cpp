#include "devtools/self_checks/ZVFrameworkTest.h"

namespace ZVTest {

DESCRIBE(ZVFrameworkTest) {}

}  // namespace ZVTest
