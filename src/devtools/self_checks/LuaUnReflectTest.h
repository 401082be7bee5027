#pragma once

namespace ZVTest {

struct LuaUnReflectTest {
  DESCRIBED(LuaUnReflectTest)
};

}  // namespace ZVTest
