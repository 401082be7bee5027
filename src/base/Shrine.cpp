#include "base/Shrine.h"

DESCRIBE(Shrine, QELBuilding) {}
