#pragma once

namespace SkrelFramework {

struct CsCallLuaTest {
  DESCRIBED(CsCallLuaTest)
};

}  // namespace SkrelFramework
