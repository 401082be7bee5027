#include "base/QELVipShip.h"

DESCRIBE(QELVipShip, QELBuilding) {}

DESCRIBE(QELVipShip_VipshipLimitedConf) {}

DESCRIBE(ShipData, BuildingData) {}

DESCRIBE(VipShipPredefinedData, BuildingBasePredefinedData) {}
