#include "devtools/level_editor/Mover.h"

DESCRIBE(Mover, Component) {}
