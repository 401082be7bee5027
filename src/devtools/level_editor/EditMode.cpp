#include "devtools/level_editor/EditMode.h"

DESCRIBE(EditMode, Component) {}
