#include "core/logs/ZVMobileConsole.h"

#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "scripting/SkrelManager.h"

namespace ZVTools {

DESCRIBE(LogData) { FIELDS(type, title, desc, stack); }

DESCRIBE(ZVMobileConsole, Component) { PARTS(maxTileLen); }

namespace {
}

void ZVMobileConsole::Init() {
  if (!ZVGdb::IsDebug() || *live<ZVMobileConsole>) return;
  *live<ZVMobileConsole> = SkrelFramework::SkrelManager::Instance()->node().add<ZVMobileConsole>();
}

ZVMobileConsole* ZVMobileConsole::sInstance() { return *live<ZVMobileConsole>; }

void ZVMobileConsole::AddLog(const std::string& type, const std::string& title,
                             const std::string& desc, const std::string& stack) {
  mLogs.push_back({type, title.empty() ? text::cut(desc, 0, maxTileLen) : title, desc, stack});
}

}  // namespace ZVTools
