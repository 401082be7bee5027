#include "base/Hut.h"

DESCRIBE(Hut, QELBuilding) {}
