#include "devtools/self_checks/ZVCustomLuaAssistTest.h"

namespace ZVTest {

DESCRIBE(ZVCustomLuaAssistTest) {}

}  // namespace ZVTest
