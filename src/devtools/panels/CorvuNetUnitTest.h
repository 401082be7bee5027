#pragma once

namespace ZVTest {

struct CorvuNetUnitTest {
  DESCRIBED(CorvuNetUnitTest)
};

}  // namespace ZVTest
