#include "base/QELNatural.h"

DESCRIBE(QELNatural, QELBuilding) {}
