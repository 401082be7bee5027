#include "core/logs/ZVMobileConsole.h"

#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/widgets/DebugGui.h"
#include "scripting/SkrelManager.h"

namespace ZVTools {

DESCRIBE(LogData) { FIELDS(type, title, desc, stack); }

DESCRIBE(ZVMobileConsole, Component) { PARTS(maxTileLen, shown); }

void ZVMobileConsole::Init() {
  if (!ZVGdb::IsDebug() || *live<ZVMobileConsole>) return;
  *live<ZVMobileConsole> = SkrelFramework::SkrelManager::Instance()->node().add<ZVMobileConsole>();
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
        const LogData& log = mLogs[*mOpened];
        DebugGui::label(log.desc);
        DebugGui::label(log.stack);
      });
    });
  });
}

// The latest stand at the top.
void ZVMobileConsole::ShowTitles() {
  constexpr std::size_t most = 200;
  const std::size_t oldest = mLogs.size() - std::min(mLogs.size(), most);
  for (std::size_t i = mLogs.size(); i-- > oldest;) {
    if (DebugGui::button(mLogs[i].type + ": " + mLogs[i].title)) mOpened = i;
  }
}

}  // namespace ZVTools
