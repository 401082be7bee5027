// Every test starts with fresh process-wide state and a quiet log; LOUD=1 prints it.
#include <gtest/gtest.h>

#include "engine/lang/Log.h"
#include "engine/lang/Static.h"

class FreshStatics : public testing::EmptyTestEventListener {
  void OnTestStart(const testing::TestInfo&) override {
    Log::printing(std::getenv("LOUD") != nullptr);
  }
  void OnTestEnd(const testing::TestInfo&) override { Statics::reset(); }
};

int main(int argc, char** argv) {
  testing::InitGoogleTest(&argc, argv);
  testing::UnitTest::GetInstance()->listeners().Append(new FreshStatics);
  return RUN_ALL_TESTS();
}
