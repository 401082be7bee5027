#include "devtools/level_editor/DebugSoldierMain.h"

DESCRIBE(DebugSoldierCard, Component) {}

DESCRIBE(DebugSoldierMain, Component) {}
