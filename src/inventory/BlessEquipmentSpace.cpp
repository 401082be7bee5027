#include "inventory/BlessEquipmentSpace.h"

DESCRIBE(BlessEquipmentSpace, Component) {}
