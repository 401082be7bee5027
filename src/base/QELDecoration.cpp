#include "base/QELDecoration.h"

DESCRIBE(QELDecoration, QELBuilding) {}
