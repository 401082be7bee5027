#include "devtools/panels/DebugMode.h"

DESCRIBE(DebugMode, Component) {}
