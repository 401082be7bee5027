// Starts the checks of the frameworks, a button each, and shows what they log. The scene SelfChecks
// holds it.
#pragma once

#include "engine/object/Component.h"

namespace ZVTest {

class SelfChecks : public Component {
 public:
  struct Check {
    const char* name;
    void (*run)();
  };
  static const std::vector<Check>& all();

  void onStart() override;  // switches the debug log on
  void onFrame() override;
  void onDestroy() override;

 private:
  void run(const Check& check);
  void OnLogged(const LogEntry& entry);

  std::string lines_;  // since the last one was started
  Vec2 scrolled_;
  DESCRIBED(SelfChecks)
};

}  // namespace ZVTest
