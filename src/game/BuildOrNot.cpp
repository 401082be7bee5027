#include "game/BuildOrNot.h"

DESCRIBE(BuildOrNot, QELObjectUI) {}
