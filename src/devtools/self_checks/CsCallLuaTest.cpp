#include "devtools/self_checks/CsCallLuaTest.h"

namespace SkrelFramework {

DESCRIBE(CsCallLuaTest) {}

}  // namespace SkrelFramework
