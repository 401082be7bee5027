#include "devtools/consoles/ZVMobileConsole.h"

#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/widgets/DebugGui.h"
#include "scripting/SkrelManager.h"

namespace ZVTools {

DESCRIBE(LogData) { FIELDS(type, title, desc, stack); }

DESCRIBE(ZVMobileConsole, Component) { PARTS(maxTileLen, shown); }

void ZVMobileConsole::Init() {
  if (!ZVGdb::IsDebug() || *live<ZVMobileConsole>) return;
  auto* const console = SkrelFramework::SkrelManager::Instance()->node().add<ZVMobileConsole>();
  *live<ZVMobileConsole> = console;
  ZVGdb::Lines() += {console, [console](const auto& type, const auto& title, const auto& text) {
                       console->AddLog(type, title, text, ZVGdb::GetCallStack());
                     }};
}

ZVMobileConsole* ZVMobileConsole::sInstance() { return *live<ZVMobileConsole>; }

void ZVMobileConsole::AddLog(const std::string& type, const std::string& title,
                             const std::string& desc, const std::string& stack) {
  mLogs.push_back({type, title.empty() ? text::cut(desc, 0, maxTileLen) : title, desc, stack});
}

void ZVMobileConsole::onFrame() {
  if (!shown) return;
  Rect place{20, 20, 900, 620};
  DebugGui::panel(*this, [&] {
    DebugGui::window(1, place, "Log", [this] {
      if (DebugGui::button(mOpened ? "Back" : "Close")) {
        if (!mOpened) shown = false;
        mOpened.reset();
      }
      DebugGui::scrollArea(mScrolled, {880, 540}, [this] {
        if (!mOpened) return ShowTitles();
        DebugGui::label(mOpened->desc);
        DebugGui::label(mOpened->stack);
      });
    });
  });
}

// The latest stand at the top.
void ZVMobileConsole::ShowTitles() {
  for (auto log = mLogs.rbegin(); log != mLogs.rend(); ++log) {
    if (DebugGui::button(log->type + ": " + log->title)) mOpened = *log;
  }
}

}  // namespace ZVTools
