#include "base/AlchemyFactory.h"

DESCRIBE(AlchemyFactory, QELBuilding) {}
