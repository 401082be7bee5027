#pragma once

namespace ZVTest {

struct SystemGiftDataTest {
  DESCRIBED(SystemGiftDataTest)
};

}  // namespace ZVTest
