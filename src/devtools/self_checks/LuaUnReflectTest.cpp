#include "devtools/self_checks/LuaUnReflectTest.h"

namespace ZVTest {

DESCRIBE(LuaUnReflectTest) {}

}  // namespace ZVTest
