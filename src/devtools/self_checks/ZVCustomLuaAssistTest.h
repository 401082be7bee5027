#pragma once

namespace ZVTest {

struct ZVCustomLuaAssistTest {
  DESCRIBED(ZVCustomLuaAssistTest)
};

}  // namespace ZVTest
