/*
 * Describes a console component and its log entry, which consists of type, title, desc and stack.
 */
#include "core/ZVMobileConsole.h"

namespace ZVTools {

DESCRIBE(LogData) { FIELDS(type, title, desc, stack); }

DESCRIBE(ZVMobileConsole, Component) { PARTS(maxTileLen); }

void ZVMobileConsole::Init() { NOT_BUILT(); }

ZVMobileConsole* ZVMobileConsole::sInstance() { NOT_BUILT(); }

// The four texts come in the order of the fields of LogData. As they share one type, swapped
// arguments would still compile.
void ZVMobileConsole::AddLog(const std::string& /*type*/, const std::string& /*title*/,
                             const std::string& /*desc*/, const std::string& /*stack*/) {
  NOT_BUILT();
}

}  // namespace ZVTools
