#include "devtools/self_checks/JsonUnitTest.h"

namespace ZVTest {

DESCRIBE(JsonUnitTest) {}

}  // namespace ZVTest
