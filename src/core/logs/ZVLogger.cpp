#include "core/logs/ZVLogger.h"

#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"

namespace ZVTools {

DESCRIBE(ZVLogger, Component) { FUNCTIONS(sInstance, Log, LogError, LogWarning); }

ZVLogger* ZVLogger::sInstance() { return *live<ZVLogger>; }

void ZVLogger::Log(const std::string& text) { ZVGdb::L(text); }

void ZVLogger::LogError(const std::string& text) { ZVGdb::E(text); }

void ZVLogger::LogWarning(const std::string& text) { ::Log::write(LogKind::Warning, text); }

void ZVLogger::onWake() {
  *live<ZVLogger> = this;
  node().survivesScenes = true;
}

}  // namespace ZVTools
