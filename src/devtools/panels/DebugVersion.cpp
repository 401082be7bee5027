#include "devtools/panels/DebugVersion.h"

DESCRIBE(DebugVersion, Component) {}
