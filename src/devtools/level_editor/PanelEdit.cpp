#include "devtools/level_editor/PanelEdit.h"

DESCRIBE(PanelEdit, Component) {}
