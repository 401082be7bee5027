// Decodes a sample gift and logs how many places of the bag it takes.
#pragma once

namespace ZVTest {

struct SystemGiftDataTest {
  static void Test();
  DESCRIBED(SystemGiftDataTest)
};

}  // namespace ZVTest
