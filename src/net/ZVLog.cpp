/*
 * Defines access to an error text: read, append, set and clear. Each body is NOT_BUILT() alone.
 */
#include "net/ZVLog.h"

namespace ZVChat {

DESCRIBE(ZVLog) {}

std::string ZVLog::ErrStr() const { NOT_BUILT(); }

std::string ZVLog::appendErr(const std::string& /*text*/) { NOT_BUILT(); }

void ZVLog::setErr(const std::string& /*text*/) { NOT_BUILT(); }

void ZVLog::clearErr() { NOT_BUILT(); }

}  // namespace ZVChat
