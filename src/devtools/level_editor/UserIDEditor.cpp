#include "devtools/level_editor/UserIDEditor.h"

DESCRIBE(EditPlus, Component) {}

DESCRIBE(UserIDEditor, Component) {}
