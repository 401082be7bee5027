#include "devtools/self_checks/ZVCustomLuaAssistTest.h"

namespace ZVTest {

DESCRIBE(ZVCustomLuaAssistTest) {}

void ZVCustomLuaAssistTest::Test() { NOT_BUILT(); }

DESCRIBE(ZVCustomLuaAssistTest::TestClass) {}

void ZVCustomLuaAssistTest::TestClass::SayHello() { NOT_BUILT(); }

}  // namespace ZVTest
