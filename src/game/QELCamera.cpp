#include "game/QELCamera.h"

DESCRIBE(MouseOrTouch) {}

DESCRIBE(QELCamera, Component) {}
