#include "devtools/level_editor/DebugBuildMain.h"

DESCRIBE(DebugBuild, Component) {}

DESCRIBE(DebugBuildMain, Component) {}
