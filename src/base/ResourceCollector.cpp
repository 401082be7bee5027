#include "base/ResourceCollector.h"

DESCRIBE(ResourceCollector, QELBuilding) {}
