/*
 * Describes the logger as a Component. Its three log methods take one text each, so the kind of
 * entry is chosen by the method and not by an argument.
 */
#include "core/ZVLogger.h"

namespace ZVTools {

DESCRIBE(ZVLogger, Component) {}

ZVLogger* ZVLogger::sInstance() { NOT_BUILT(); }

void ZVLogger::Log(const std::string& /*text*/) { NOT_BUILT(); }

void ZVLogger::LogError(const std::string& /*text*/) { NOT_BUILT(); }

void ZVLogger::LogWarning(const std::string& /*text*/) { NOT_BUILT(); }

void ZVLogger::onWake() { NOT_BUILT(); }

void ZVLogger::onDestroy() { NOT_BUILT(); }

}  // namespace ZVTools
