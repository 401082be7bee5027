#include "game/QELObject.h"

DESCRIBE(QELObject, Component) {}
