#include "devtools/level_editor/Mover.h"

DESCRIBE(Mover, Component) {}

void Mover::Move() { NOT_BUILT(); }

void Mover::onFrame() { NOT_BUILT(); }
