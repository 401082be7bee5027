#include "base/ResourceGarage.h"

DESCRIBE(ResourceGarage, QELBuilding) {}

DESCRIBE(Barn, ResourceGarage) {}

DESCRIBE(GoldStorage, ResourceGarage) {}

DESCRIBE(IronStorage, ResourceGarage) {}
