// Every test starts with fresh process-wide state and a quiet log; LOUD=1 prints it. A test in
// which an error or an exception is logged fails, unless it looks at the log itself (Logged.h).
#include <gtest/gtest.h>

#include <filesystem>

#include "engine/lang/Log.h"
#include "engine/lang/Static.h"
#include "engine/store/Logged.h"

class FreshStatics : public testing::EmptyTestEventListener {
  void OnTestStart(const testing::TestInfo&) override {
    Log::printing(std::getenv("LOUD") != nullptr);
    Unexpected::errors.clear();  // what the end of the test before has said
    Unexpected::listen();
  }
  void OnTestEnd(const testing::TestInfo&) override {
    for (const auto& [message, stack] : Unexpected::errors)
      ADD_FAILURE() << "The log says: " << message << "\n" << stack;
    Statics::reset();
  }
};

// What the tests and the programs that they start leave there goes with this program.
class TemporaryFolder {
 public:
  TemporaryFolder() {
    if (!mkdtemp(folder_.data())) throw std::runtime_error("cannot make the folder " + folder_);
    setenv("TMPDIR", folder_.c_str(), 1);
  }
  ~TemporaryFolder() {
    std::error_code ignored;
    std::filesystem::remove_all(folder_, ignored);
  }

 private:
  std::string folder_ = (std::filesystem::temp_directory_path() / "tests-XXXXXX").string();
};

int main(int argc, char** argv) {
  const TemporaryFolder temporary;
  testing::InitGoogleTest(&argc, argv);
  testing::UnitTest::GetInstance()->listeners().Append(new FreshStatics);
  return RUN_ALL_TESTS();
}
