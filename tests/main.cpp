// Every test starts with fresh process-wide state and a quiet log; LOUD=1 prints it. A test in which
// an error or an exception is logged fails, unless it looks at the log itself (Logged.h).
#include <gtest/gtest.h>

#include "engine/lang/Log.h"
#include "engine/lang/Static.h"
#include "engine/store/Logged.h"

// Programs whose tests may still provoke errors without saying so; take one off once it is clean.
const std::set<std::string_view> mayLogErrors = {
    "test_api", "test_base", "test_battle", "test_battle_session", "test_boot", "test_channels",
    "test_config", "test_engine_anim", "test_engine_camera", "test_engine_input",
    "test_engine_lang", "test_engine_script", "test_engine_store", "test_engine_templates",
    "test_engine_web", "test_game", "test_l10n", "test_net", "test_pet_modes", "test_pets",
    "test_scripting", "test_ui"};

class FreshStatics : public testing::EmptyTestEventListener {
  void OnTestStart(const testing::TestInfo&) override {
    Log::printing(std::getenv("LOUD") != nullptr);
    unexpected_.clear();  // what the end of the test before has said
    if (mayLogErrors.contains(program_invocation_short_name)) return;
    Log::entries() += {Owner::always(), [this](const LogEntry& entry) {
                         if (entry.kind >= LogKind::Error && Logged::living == 0)
                           unexpected_.insert(entry.message);
                       }};
  }
  void OnTestEnd(const testing::TestInfo&) override {
    for (const std::string& line : unexpected_) ADD_FAILURE() << "The log says: " << line;
    Statics::reset();
  }

  std::set<std::string> unexpected_;
};

int main(int argc, char** argv) {
  testing::InitGoogleTest(&argc, argv);
  testing::UnitTest::GetInstance()->listeners().Append(new FreshStatics);
  return RUN_ALL_TESTS();
}
