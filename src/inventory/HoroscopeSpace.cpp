#include "inventory/HoroscopeSpace.h"

DESCRIBE(HoroscopeSpace, BlessEquipmentSpace) {}
