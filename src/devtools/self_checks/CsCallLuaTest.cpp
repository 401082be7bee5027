#include "devtools/self_checks/CsCallLuaTest.h"

namespace SkrelFramework {

DESCRIBE(CsCallLuaTest) {}

void CsCallLuaTest::TestCallLuaMethods() { NOT_BUILT(); }

void CsCallLuaTest::TestCallLuaModuleMethods() { NOT_BUILT(); }

}  // namespace SkrelFramework
