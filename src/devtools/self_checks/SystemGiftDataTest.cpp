#include "devtools/self_checks/SystemGiftDataTest.h"

namespace ZVTest {

DESCRIBE(SystemGiftDataTest) {}

}  // namespace ZVTest
