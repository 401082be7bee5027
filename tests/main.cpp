// Every test starts with fresh process-wide state and a quiet log; LOUD=1 prints it. A test in
// which an error or an exception is logged fails, unless it looks at the log itself (Logged.h).
#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>

#include "engine/lang/Log.h"
#include "engine/lang/Static.h"
#include "engine/store/Files.h"
#include "engine/store/Logged.h"

// What the tests and the programs that they start leave there goes with this program, or, if that
// is killed, with the next one.
class TemporaryFolder {
 public:
  TemporaryFolder() {
    const auto all = std::filesystem::temp_directory_path();
    for (const auto& entry : std::filesystem::directory_iterator(all)) {
      const std::string name = entry.path().filename();
      if (name.starts_with(prefix) &&
          !std::filesystem::exists("/proc/" + name.substr(prefix.size())))
        remove(entry.path());
    }
    folder = all / (prefix + std::to_string(getpid()));
    remove(folder);
    std::filesystem::create_directory(folder);
    setenv("TMPDIR", folder.c_str(), 1);
  }
  ~TemporaryFolder() { remove(folder); }

  std::filesystem::path folder;

 private:
  static void remove(const std::filesystem::path& gone) {
    std::error_code ignored;
    std::filesystem::remove_all(gone, ignored);
  }

  static inline const std::string prefix = "game-tests-";
};

class FreshStart : public testing::EmptyTestEventListener {
 public:
  explicit FreshStart(const std::filesystem::path& folder) : folder_(folder) {}

 private:
  // What is set up for all tests of a suite keeps its files as long.
  void OnTestSuiteStart(const testing::TestSuite&) override { useData("suite"); }
  void OnTestStart(const testing::TestInfo&) override {
    useData("test");
    Log::printing(std::getenv("LOUD") != nullptr);
    Unexpected::errors.clear();  // what the end of the test before has said
    Unexpected::listen();
  }
  void OnTestEnd(const testing::TestInfo&) override {
    for (const auto& [message, stack] : Unexpected::errors)
      ADD_FAILURE() << "The log says: " << message << "\n" << stack;
    Statics::reset();
  }
  void useData(const char* name) {
    Files::data(folder_ / name);
    Files::removeFolder(Files::data());
    Files::makeFolder(Files::data());
  }

  const std::filesystem::path folder_;
};

int main(int argc, char** argv) {
  const TemporaryFolder temporary;
  testing::InitGoogleTest(&argc, argv);
  testing::UnitTest::GetInstance()->listeners().Append(new FreshStart(temporary.folder));
  return RUN_ALL_TESTS();
}
