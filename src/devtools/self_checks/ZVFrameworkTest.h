#pragma once

namespace ZVTest {

struct ZVFrameworkTest {
  DESCRIBED(ZVFrameworkTest)
};

}  // namespace ZVTest
