// Calls functions of the scripts, global ones and those of a module.
#pragma once

namespace SkrelFramework {

struct CsCallLuaTest {
  static void TestCallLuaMethods();
  static void TestCallLuaModuleMethods();
  DESCRIBED(CsCallLuaTest)
};

}  // namespace SkrelFramework
