#include "base/EmpireCastle.h"

DESCRIBE(EmpireCastle, QELBuilding) {}
