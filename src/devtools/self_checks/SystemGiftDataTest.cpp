#include "devtools/self_checks/SystemGiftDataTest.h"

namespace ZVTest {

DESCRIBE(SystemGiftDataTest) {}

void SystemGiftDataTest::Test() { NOT_BUILT(); }

}  // namespace ZVTest
