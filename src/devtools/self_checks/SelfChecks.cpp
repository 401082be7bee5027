/*
 * Draws a button for each check, runs the one that is clicked and shows the log lines below.
 * onStart subscribes OnLogged to the log and onDestroy takes it off again. run clears the
 * collected lines before it starts a check; lines that a routine logs later are still appended.
 */
#include "devtools/self_checks/SelfChecks.h"

#include "core/logs/ZVGdb.h"
#include "devtools/panels/CorvuNetUnitTest.h"
#include "devtools/self_checks/ClsDlg.h"
#include "devtools/self_checks/CsCallLuaTest.h"
#include "devtools/self_checks/CsClassTest.h"
#include "devtools/self_checks/JsonUnitTest.h"
#include "devtools/self_checks/LuaUnReflectTest.h"
#include "devtools/self_checks/NetworkTest.h"
#include "devtools/self_checks/SystemGiftDataTest.h"
#include "devtools/self_checks/ZVCustomLuaAssistTest.h"
#include "devtools/self_checks/ZVFrameworkTest.h"
#include "engine/time/Routine.h"
#include "engine/widgets/DebugGui.h"
#include "scripting/SkrelManager.h"

using SkrelFramework::SkrelManager;

namespace ZVTest {

DESCRIBE(SelfChecks, Component) {}

const std::vector<SelfChecks::Check>& SelfChecks::all() {
  // Built at the first call and kept, so the returned reference stays valid. Check holds a plain
  // function pointer, so calls that need an instance or a runner are wrapped in lambdas without
  // captures; one with captures would not convert.
  static const std::vector<Check> checks = {
      {"Bindable values", ZVFrameworkTest::TestValues},
      {"Bindable records", ZVFrameworkTest::TestJsonBindDatas},
      {"JSON records", [] { JsonUnitTest::Instance()->TestAllUnits(); }},
      {"JSON marks", [] { JsonUnitTest::Instance()->TestAttr(); }},
      {"JSON of other types", [] { JsonUnitTest::Instance()->TestUnknowTypes(); }},
      {"JSON timing", SkrelFramework::ClsDlg::TestJson},
      {"Gift of the mail", SystemGiftDataTest::Test},
      {"Class members", ZVTools::CsClassTest::Test},
      {"Overrides", [] { SkrelFramework::CC().Say(); }},
      {"Record parser", [] { LuaUnReflectTest::Instance()->TestDecode(); }},
      {"Script callbacks", ZVCustomLuaAssistTest::Test},
      {"Script functions", SkrelFramework::CsCallLuaTest::TestCallLuaMethods},
      {"Script modules", SkrelFramework::CsCallLuaTest::TestCallLuaModuleMethods},
      {"Web requests", SkrelFramework::NetworkTest::Test},
      {"Gateway", [] { SkrelManager::Instance()->run(CorvuNetUnitTest::WwwLoadGameway()); }},
      {"Gateway, whole reply",
       [] { SkrelManager::Instance()->run(CorvuNetUnitTest::CorvuWebRequestLoadGameway()); }},
  };
  return checks;
}

void SelfChecks::onStart() {
  ZVTools::ZVGdb::IsDebug(true);
  Log::entries() += {this, &SelfChecks::OnLogged};
}

// Has to name the same object and method as onStart did, or the log would go on calling a
// destroyed component.
void SelfChecks::onDestroy() { Log::entries() -= {this, &SelfChecks::OnLogged}; }

// No check gives warnings; without a home base some parts of the game do so in every frame.
void SelfChecks::OnLogged(const LogEntry& entry) {
  if (entry.kind != LogKind::Warning) lines_ += entry.message + "\n";
}

void SelfChecks::run(const Check& check) {
  // Cleared before the check runs, because most of its lines are logged during the call and would
  // be lost if this came after.
  lines_.clear();
  // Back to the top, since the old offset may lie beyond the end of a shorter text.
  scrolled_ = {};
  guarded(check.name, check.run);
}

void SelfChecks::onFrame() {
  Rect place{400, 0, 880, 720};
  DebugGui::panel(*this, [&] {
    DebugGui::window(1, place, "Self checks", [this] {
      constexpr int perRow = 4;
      // With 16 checks and four to a row, first takes the values 0, 4, 8 and 12. A 17th would get
      // a fifth row alone, where std::min stops the inner loop before it leaves the list.
      for (std::size_t first = 0; first < all().size(); first += perRow) {
        DebugGui::row([&] {
          for (std::size_t i = first; i < std::min(first + perRow, all().size()); ++i) {
            // The check runs on the spot, inside the drawing, so a slow one such as the JSON
            // timing holds up the frame. Its lines are there before the label below is drawn.
            if (DebugGui::button(all()[i].name, {210, 0})) run(all()[i]);
          }
        });
      }
      DebugGui::scrollArea(scrolled_, {860, 560}, [this] { DebugGui::label(lines_); });
    });
  });
}

}  // namespace ZVTest
