#include "devtools/panels/DebugVersion.h"

DESCRIBE(DebugVersion, Component) { PARTS(curVersion, dbgVersion); }

void DebugVersion::onStart() { NOT_BUILT(); }

void DebugVersion::onFrame() { NOT_BUILT(); }

void DebugVersion::DrawToggle(const std::string& /*title*/, const std::string& /*key*/,
                              int& /*value*/) {
  NOT_BUILT();
}
