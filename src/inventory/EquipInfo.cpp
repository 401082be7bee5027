#include "inventory/EquipInfo.h"

DESCRIBE(EquipInfo, Component) {}
