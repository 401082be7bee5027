#include "base/Smithy.h"

DESCRIBE(Smithy, QELBuilding) {}
